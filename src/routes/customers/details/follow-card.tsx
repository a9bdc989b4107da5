import { readable, translucent } from '#/base/colors'
import { customerStatusColor } from '#/domains/customers/customer-status'
import { type FollowItem, followTypes } from '#/models/api/customer/follows-content'
import { StatusBadge } from '#/widgets/controls/status-badge'
import { TimeText } from '#/widgets/controls/time-text'
import { PhotoGrid } from '#/widgets/media/photo-grid'
import ChatText from '~icons/ph/chat-text'

/** One follow-up, in the colour of the status that the customer had with it. */
export function FollowCard({ follow }: { follow: FollowItem }) {
  const { type, status, comment, images = [], author, time } = follow
  const color = customerStatusColor(status)
  return (
    <article
      className="rounded-card border bg-card p-3"
      style={{ borderColor: translucent(color, '30%') }}
    >
      <div className="flex items-start gap-2">
        <div className="min-w-0 flex-1" style={{ color: readable(color) }}>
          {type === followTypes.text && (
            <p className="whitespace-pre-wrap text-base">{comment || `修改状态为${status.name}`}</p>
          )}
          {type === followTypes.photos && (
            <PhotoGrid photos={images} cellClassName="ring-[0.5px] ring-current" />
          )}
        </div>
        <StatusBadge color={color}>{status.name}</StatusBadge>
      </div>
      <p className="mt-2 flex items-center gap-1 text-hint text-xs">
        <ChatText className="size-3.5 shrink-0" />
        {author} <TimeText time={time} />
      </p>
    </article>
  )
}
