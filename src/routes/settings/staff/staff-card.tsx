import type { ReactNode } from 'react'
import { format } from '#/base/dates/dates'
import { palette } from '#/base/palette'
import { push } from '#/common/navigation/navigator'
import { callPhone } from '#/common/sharing/call-phone'
import type { Staff } from '#/models/company/staff'
import { StatusBadge } from '#/widgets/controls/status-badge'
import { Card } from '#/widgets/frame/card'
import type { IconComponent } from '#/widgets/icons/icon-component'
import Clock from '~icons/ph/clock'
import Phone from '~icons/ph/phone'
import PhoneFill from '~icons/ph/phone-fill'
import Storefront from '~icons/ph/storefront'

const statusColors = { 0: palette.red, 1: palette.green, 2: palette.blue }

/** A tap opens the editor, but one on the number dials it. */
export function StaffCard({ staff, isWorker }: { staff: Staff; isWorker: boolean }) {
  const { unicode, name, role, status, mobile, storeName, loginTime, isBindingWX } = staff
  return (
    <Card className="relative flex flex-col gap-1">
      <div className="flex flex-wrap items-center gap-x-1.5">
        <button
          type="button"
          className="text-left font-medium text-base before:absolute before:inset-0 active:before:bg-hint/10"
          onClick={() => unicode && push('/settings/staff/edit', { unicode, isWorker })}
        >
          {name}
          {role && <span className="font-normal text-hint text-xs">({role.name})</span>}
        </button>
        {status && <StatusBadge color={statusColors[status.code]}>{status.name}</StatusBadge>}
        {mobile && (
          <button
            type="button"
            aria-label={`拨打${name}的电话 ${mobile}`}
            className="relative -my-2.5 ml-auto flex min-h-11 items-center gap-1 text-warning active:opacity-60"
            onClick={() => callPhone(mobile)}
          >
            <PhoneFill className="size-5 rounded-full bg-warning/10 p-0.75" />
            {mobile}
          </button>
        )}
      </div>
      <Line icon={Storefront}>
        <span className="text-body text-sm">{storeName}</span>
      </Line>
      {!isWorker && (
        <div>
          <Quota of="阿姨" viewed={staff.auntiePhoneViewed} maximum={staff.auntiePhoneMaximum} />
          <Quota
            of="客户"
            viewed={staff.customerPhoneViewed}
            maximum={staff.customerPhoneMaximum}
          />
        </div>
      )}
      <Line icon={Clock}>
        最后登录时间：{format(loginTime) ?? '从未登录'}
        {isWorker && isBindingWX && <span className="ml-auto text-success">微信通知已绑定</span>}
      </Line>
    </Card>
  )
}

interface QuotaProps {
  of: string
  viewed?: number
  maximum?: number
}

function Quota({ of, viewed = 0, maximum = 0 }: QuotaProps) {
  return (
    <Line icon={Phone}>
      {of}电话(已查看数/最大数量)：
      <span className="text-base text-body">
        <span className="text-danger">{viewed}</span> / {maximum}
      </span>
    </Line>
  )
}

interface LineProps {
  icon: IconComponent
  children: ReactNode
}

function Line({ icon: Icon, children }: LineProps) {
  return (
    <div className="flex gap-1.5 text-hint text-xs leading-6">
      <Icon className="mt-1 size-4 shrink-0" />
      <div className="flex min-w-0 flex-1 flex-wrap items-center">{children}</div>
    </div>
  )
}
