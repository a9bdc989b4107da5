import { companyApi } from '#/api/company-api'
import { isWhiteSpaceOrNull } from '#/base/texts'
import { useLoad } from '#/common/loading/use-load'
import { push } from '#/common/navigation/navigator'
import type { RouteProps } from '#/common/navigation/route-types'
import { storeUtils } from '#/common/reference/store-utils'
import { authorized } from '#/common/session/failures'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { uploaded } from '#/common/uploads/upload-checks'
import type { StaffInfoResponseContent } from '#/models/api/company/staff-content'
import { StaffRole } from '#/models/company/staff-role'
import type { Store } from '#/models/company/store'
import { ChoiceSingleLabelTile } from '#/widgets/form/choices/choice-single-label-tile'
import { FormGroup } from '#/widgets/form/form-group'
import { FormScreen, PendingFormScreen } from '#/widgets/form/form-screen'
import { LinkTile } from '#/widgets/form/link-tile'
import { useForm } from '#/widgets/form/use-form'
import { EmploymentRows, PersonRows } from './staff-rows'
import { firstValues, requestOf, type StaffValues } from './staff-values'

export function NewStaffRoute({ args: { isWorker } }: RouteProps<'/settings/staff/new'>) {
  const title = isWorker ? '添加服务人员' : '添加新员工'
  const stores = useLoad({ load: storeUtils.stores })
  if (!stores.data) return <PendingFormScreen title={title} loaded={stores} />
  return <StaffForm title={title} isWorker={isWorker} stores={stores.data} />
}

export function EditStaffRoute({ args }: RouteProps<'/settings/staff/edit'>) {
  const { unicode, isWorker } = args
  const title = isWorker ? '编辑服务人员' : '编辑员工'
  const loaded = useLoad({ load: loadMember, query: unicode })
  if (!loaded.data) return <PendingFormScreen title={title} loaded={loaded} />
  return <StaffForm title={title} isWorker={isWorker} {...loaded.data} />
}

async function loadMember(unicode: string) {
  const stores = await storeUtils.stores()
  return { stores, member: { ...(await companyApi.staffInfo({ unicode })), unicode } }
}

/** The service keeps what is left out, and nobody knows how it is told of no limit. */
const keepsLimit = (whose: string, stored: number | undefined) => (limit: number | undefined) =>
  stored !== undefined && limit === undefined && `请输入每日可查看${whose}电话数`

interface StaffFormProps {
  title: string
  isWorker: boolean
  stores: Store[]
  /** None for a new one. */
  member?: StaffInfoResponseContent & { unicode: string }
}

function StaffForm({ title, isWorker, stores, member }: StaffFormProps) {
  // Nobody changes what an administrator may do, or dismisses one.
  const isAdminer = !isWorker && member?.role === StaffRole.adminer
  const valuesOf = (member?: StaffInfoResponseContent) => firstValues(member, isWorker, stores)
  const form = useForm(
    valuesOf(member),
    member && (() => companyApi.staffInfo({ unicode: member.unicode }).then(valuesOf)),
  )

  function save(values: StaffValues) {
    const request = requestOf(values, isWorker)
    return member
      ? companyApi.updateStaff({ ...request, unicode: member.unicode })
      : companyApi.newStaff(request)
  }

  function onSaved() {
    // Else the user's own settings would show the old name, and write it back with their next save.
    if (member && member.unicode === profileNotifier.user?.unicode) {
      authorized(profileNotifier.refresh()).catch(() => {})
    }
  }

  return (
    <FormScreen
      form={form}
      title={title}
      buttonText="保 存"
      disabled={!form.isTouched}
      checks={{
        name: '请输入员工姓名',
        nickname: '请输入员工对外称呼',
        mobile: mobile => isWhiteSpaceOrNull(mobile) && '请输入员工手机号码',
        password: password => !member && isWhiteSpaceOrNull(password) && '请输入员工登录密码',
        store: '请选择所属门店',
        role: '请选择角色',
        status: status => !isAdminer && !status && '请选择状态',
        auntiePhoneMaximum: keepsLimit('阿姨', member?.auntiePhoneMaximum),
        customerPhoneMaximum: keepsLimit('客户', member?.customerPhoneMaximum),
        avatar: uploaded({ failed: '个人头像上传失败，请重新上传' }),
        qrcode: uploaded({ failed: '个人二维码上传失败，请重新上传' }),
      }}
      savingText="正在保存信息..."
      save={save}
      onSaved={onSaved}
    >
      {isWorker && (
        <FormGroup note="是指上门给客户提供上门或到店服务的保洁家政员，产康技师等人员，一般需要查看排班计划、提成等。">
          <ChoiceSingleLabelTile
            label="角色"
            choices={[StaffRole.worker]}
            controller={form.rows.role}
          />
        </FormGroup>
      )}
      <PersonRows rows={form.rows} isWorker={isWorker} isNew={!member} />
      <EmploymentRows rows={form.rows} isWorker={isWorker} isAdminer={isAdminer} stores={stores} />
      {member && (
        <FormGroup>
          <LinkTile
            label="查看登录记录"
            onPressed={() => push('/settings/staff/logins', { unicode: member.unicode })}
          />
        </FormGroup>
      )}
    </FormScreen>
  )
}
