import { unionApi } from '#/api/union-api'
import { isWhiteSpaceOrNull } from '#/base/texts'
import { Media } from '#/common/uploads/media'
import { uploadedAs } from '#/common/uploads/upload-checks'
import { joinTypes, type UnionDetails } from '#/models/api/union/union-content'
import { ChoiceSingleMediaTile } from '#/widgets/form/choices/choice-single-media-tile'
import { FormGroup } from '#/widgets/form/form-group'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import { TextArea } from '#/widgets/form/inputs/text-area'
import { type Checks, useSave } from '#/widgets/form/save-form'
import { FlagTile } from '#/widgets/form/switch-tile'
import { useForm } from '#/widgets/form/use-form'
import { AppBar } from '#/widgets/frame/app-bar'
import { BottomButton } from '#/widgets/frame/bottom-button'
import { CardStack } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { useLayer } from '#/widgets/frame/use-layer'
import { Disclaimer, disclaimerAgreed } from './disclaimer'

export function CreateUnionRoute() {
  return (
    <Screen header={<AppBar centerTitle title="创建联盟圈" />}>
      <UnionForm />
    </Screen>
  )
}

interface UnionValues {
  name: string
  logo: Media
  description: string
  joinVerify: boolean
  needsPassword: boolean
  password: string
  isAgreed: boolean
}

const foundingChecks: Checks<UnionValues> = {
  isAgreed: disclaimerAgreed,
  name: name => isWhiteSpaceOrNull(name) && '请输入圈子名称',
}

const settingsChecks: Checks<UnionValues> = {
  logo: uploadedAs('圈子Logo'),
  password: (password, { needsPassword }) =>
    needsPassword && isWhiteSpaceOrNull(password) && '请输入加入密码',
}

const valuesOf = (union: Omit<UnionDetails, 'id'>): Partial<UnionValues> => ({
  logo: Media.stored(union.logo),
  description: union.description,
  joinVerify: union.joinVerify,
  needsPassword: union.joinType === joinTypes.password,
  password: union.joinPassword,
})

const needed = (isOn: boolean) => (isOn ? '需要' : '不需要')

interface UnionFormProps {
  /** None for a new one. */
  union?: UnionDetails
}

/** An alliance's profile and how to get into it. Fills a screen or a tab. */
export function UnionForm({ union }: UnionFormProps) {
  const { close } = useLayer()
  const form = useForm<UnionValues>(
    union ? valuesOf(union) : { joinVerify: true, needsPassword: true },
    union && (() => unionApi.unionDetails({ id: union.id }).then(valuesOf)),
  )
  const { rows, values } = form

  function save({ name, logo, description, joinVerify, ...entry }: Partial<UnionValues>) {
    const settings = {
      logo: logo?.remotePath,
      description,
      joinType: entry.needsPassword ? joinTypes.password : joinTypes.open,
      joinPassword: entry.needsPassword ? entry.password : '',
      joinVerify,
    }
    return union
      ? unionApi.updateUnion({ ...settings, id: union.id })
      : unionApi.createUnion({ ...settings, name })
  }

  const submit = useSave(form, {
    checks: union ? settingsChecks : { ...foundingChecks, ...settingsChecks },
    savingText: union ? '正在保存' : '正在创建圈子',
    save,
    savedText: union ? '保存成功' : '创建成功',
    onSaved: () => close(),
  })

  return (
    <>
      <div className="min-h-0 flex-1 overflow-y-auto overscroll-contain">
        <CardStack>
          <FormGroup>
            {!union && (
              <StringInputTile label="圈子名称" hintText="请输入圈子名称" controller={rows.name} />
            )}
            <ChoiceSingleMediaTile label="圈子Logo" retouch cropRatio={1} controller={rows.logo} />
          </FormGroup>
          <FormGroup title="圈子描述：">
            <TextArea hintText="请输入圈子描述" controller={rows.description} />
          </FormGroup>
          <FormGroup>
            <FlagTile
              label="加入是否需要审核"
              valueFormatter={needed}
              controller={rows.joinVerify}
            />
            <FlagTile label="密码验证" valueFormatter={needed} controller={rows.needsPassword} />
            {values.needsPassword && (
              <StringInputTile
                label="加入密码"
                hintText="请输入加入密码"
                controller={rows.password}
              />
            )}
          </FormGroup>
        </CardStack>
      </div>
      {!union && <Disclaimer controller={rows.isAgreed} />}
      <BottomButton disabled={union && !form.isTouched} onPressed={submit}>
        {union ? '保存' : '创建'}
      </BottomButton>
    </>
  )
}
