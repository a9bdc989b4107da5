import { unionApi } from '#/api/union-api'
import type { Union } from '#/models/api/union/union-content'
import { FormGroup } from '#/widgets/form/form-group'
import { FormScreen } from '#/widgets/form/form-screen'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import { TextArea } from '#/widgets/form/inputs/text-area'
import { useForm } from '#/widgets/form/use-form'
import { confirm } from '#/widgets/overlays/dialogs'
import { Disclaimer, disclaimerAgreed } from './disclaimer'

interface JoinValues {
  joinPassword: string
  comment: string
  isAgreed: boolean
}

/** Always asks for a password: only the service knows whether the alliance has one. */
export function JoinUnionRoute({ union }: { union: Union }) {
  const { id, name = '联盟圈' } = union
  const form = useForm<JoinValues>()
  return (
    <FormScreen
      form={form}
      title={`申请加入${name}`}
      aboveButton={<Disclaimer controller={form.rows.isAgreed} />}
      buttonText="提交申请"
      checks={{ isAgreed: disclaimerAgreed }}
      beforeSave={() => confirm(`确认申请加入【${name}】联盟圈?`)}
      savingText="正在提交申请"
      save={({ joinPassword, comment }) => unionApi.applyJoinUnion({ id, joinPassword, comment })}
      savedText="申请成功"
    >
      <FormGroup>
        <StringInputTile
          label="申请密码"
          hintText="请输入申请密码"
          controller={form.rows.joinPassword}
        />
      </FormGroup>
      <FormGroup title="申请留言：">
        <TextArea hintText="请输入申请留言" controller={form.rows.comment} />
      </FormGroup>
    </FormScreen>
  )
}
