import { readable } from '#/base/colors'
import { joined, withAside } from '#/base/texts'
import { push } from '#/common/navigation/navigator'
import { customerStatusColor } from '#/domains/customers/customer-status'
import { CustomerTags } from '#/domains/customers/customer-tags'
import { callCustomer } from '#/domains/people/call-masked-phone'
import { IconButton } from '#/widgets/controls/icon-button'
import type { IconComponent } from '#/widgets/icons/icon-component'
import { alert } from '#/widgets/overlays/dialogs'
import ChatText from '~icons/ph/chat-text'
import MapPin from '~icons/ph/map-pin'
import Phone from '~icons/ph/phone-fill'
import Users from '~icons/ph/users'
import type { CustomerProps } from './customer-props'

/** Who the customer is, above all tabs. */
export function CustomerHeader({ customer, onChanged }: CustomerProps) {
  const { unicode, name, jobNames, status, address, staff, remark, tags } = customer

  async function editTags() {
    const saved = await push('/customers/tags', { unicode })
    if (saved) onChanged({ tags: saved })
  }

  const showRemark = () =>
    alert('客户备注', <p className="whitespace-pre-line text-left text-base">{remark}</p>)

  return (
    <section aria-label="客户" className="shrink-0 bg-card px-3 *:border-line *:border-b">
      <div className="flex items-center gap-2 py-2">
        <h2 className="wrap-break-word line-clamp-2 flex-1 break-keep font-medium text-lg">
          {withAside(name, customer.reference?.name)}
          {joined(',', ...jobNames)}
        </h2>
        <span
          className="w-15 shrink-0 text-center font-medium"
          style={{ color: readable(customerStatusColor(status)) }}
        >
          {status.name}
        </span>
      </div>
      <div className="flex gap-2 py-1">
        <div className="flex min-w-0 flex-1 flex-col justify-center">
          <Fact icon={MapPin}>{address || '暂无'}</Fact>
          <Fact icon={Users}>{`客户归属: ${staff?.name ?? '暂无'}`}</Fact>
          <button type="button" className="text-left" disabled={!remark} onClick={showRemark}>
            <Fact icon={ChatText}>{remark || '暂无'}</Fact>
          </button>
        </div>
        <div className="flex w-15 shrink-0 flex-col items-center gap-1">
          <IconButton label="打电话" onPressed={() => callCustomer(customer)}>
            <Phone className="size-11 rounded-full bg-success/15 p-2.75 text-success" />
          </IconButton>
          <button
            type="button"
            className="mb-1 size-11 rounded-full bg-accent text-on-accent text-xs leading-tight active:brightness-90"
            onClick={() => push('/contracts/new', { customer })}
          >
            添加
            <br />
            合同
          </button>
        </div>
      </div>
      <button
        type="button"
        className="flex min-h-11 w-full items-center gap-1 py-1.5 text-left text-hint active:opacity-60"
        onClick={editTags}
      >
        {tags.length ? (
          <CustomerTags tags={tags} />
        ) : (
          <>
            <span className="text-lg">#</span> 添加标签
          </>
        )}
      </button>
    </section>
  )
}

interface FactProps {
  icon: IconComponent
  children: string
}

function Fact({ icon: Icon, children }: FactProps) {
  return (
    <span className="flex gap-2 py-1">
      <Icon className="size-5 shrink-0 rounded bg-hint/12 p-0.75 text-hint" />
      <span className="line-clamp-4">{children}</span>
    </span>
  )
}
