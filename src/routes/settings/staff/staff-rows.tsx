import { StaffRole } from '#/models/company/staff-role'
import type { Store } from '#/models/company/store'
import { StaffStatus } from '#/models/values/statuses'
import { ChoiceSingleLabelTile } from '#/widgets/form/choices/choice-single-label-tile'
import { ChoiceSingleMediaTile } from '#/widgets/form/choices/choice-single-media-tile'
import { ChoiceSingleTile } from '#/widgets/form/choices/choice-single-tile'
import { FormGroup } from '#/widgets/form/form-group'
import { IntInputTile, StringInputTile } from '#/widgets/form/inputs/input-tile'
import { PasswordInputTile } from '#/widgets/form/inputs/password-input-tile'
import { TextTile } from '#/widgets/form/text-tile'
import type { Form } from '#/widgets/form/use-form'
import type { StaffValues } from './staff-values'

interface RowsProps {
  rows: Form<StaffValues>['rows']
  isWorker: boolean
}

/** Who they are, and how they sign in. */
export function PersonRows({ rows, isWorker, isNew }: RowsProps & { isNew: boolean }) {
  return (
    <FormGroup>
      <StringInputTile label="姓名" hintText="请输入员工姓名" controller={rows.name} />
      <StringInputTile label="对外称呼" hintText="请输入员工对外称呼" controller={rows.nickname} />
      <StringInputTile
        label="身份证"
        isNumber
        hintText="请输入员工身份证号码"
        controller={rows.cardId}
      />
      <StringInputTile label="手机号码" hintText="请输入员工手机号码" controller={rows.mobile} />
      <PasswordInputTile
        label="登录密码"
        hintText={isNew ? '请输入员工登录密码' : '不填写即为默认原密码'}
        // Else the phone fills in the administrator's own.
        autoComplete="new-password"
        controller={rows.password}
      />
      <ChoiceSingleMediaTile
        label={isWorker && isNew ? '工作证头像' : '个人头像'}
        controller={rows.avatar}
      />
      {!isWorker && <ChoiceSingleMediaTile label="个人二维码" controller={rows.qrcode} />}
    </FormGroup>
  )
}

interface EmploymentRowsProps extends RowsProps {
  /** Can neither be given another role nor be locked out. */
  isAdminer: boolean
  stores: Store[]
}

const givenRoles = StaffRole.generals.filter(role => role !== StaffRole.adminer)

/** Where they work, and what they may do. */
export function EmploymentRows({ rows, isWorker, isAdminer, stores }: EmploymentRowsProps) {
  return (
    <FormGroup>
      <ChoiceSingleTile
        label="所属门店"
        hintText="请选择所属门店"
        pickerType="cupertino"
        choices={stores}
        controller={rows.store}
      />
      {isAdminer ? (
        <>
          <TextTile label="角色" controller={rows.role} />
          <TextTile label="状态" hintText="--" controller={rows.status} />
        </>
      ) : (
        <>
          {!isWorker && (
            <ChoiceSingleLabelTile label="角色" choices={givenRoles} controller={rows.role} />
          )}
          <ChoiceSingleLabelTile
            label="状态"
            choices={StaffStatus.values}
            controller={rows.status}
          />
        </>
      )}
      {!isWorker && (
        <>
          <IntInputTile label="每日可查看阿姨电话数" controller={rows.auntiePhoneMaximum} />
          <IntInputTile label="每日可查看客户电话数" controller={rows.customerPhoneMaximum} />
        </>
      )}
      <StringInputTile label="备注" hintText="备注一下吧" controller={rows.remark} />
    </FormGroup>
  )
}
