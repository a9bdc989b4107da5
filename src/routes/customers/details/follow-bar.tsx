import type { CustomerStatus } from '#/models/values/statuses'
import { IconButton } from '#/widgets/controls/icon-button'
import PlusCircle from '~icons/ph/plus-circle'
import { QuickSetupStatus } from './quick-status'

export const followHint = '添加跟进记录(必填)'

export interface FollowBarProps {
  status: CustomerStatus
  /** What has been typed and not sent. */
  draft: string
  onStatusPicked: (status: CustomerStatus) => void
  onWrite: () => void
  onMore: () => void
}

/** Where every follow-up begins: a status, a text, or more. */
export function FollowBar({ status, draft, onStatusPicked, onWrite, onMore }: FollowBarProps) {
  return (
    <div className="flex items-center py-1">
      <QuickSetupStatus status={status} onPicked={onStatusPicked} />
      <button type="button" className="min-w-0 flex-1 py-1 text-left" onClick={onWrite}>
        <span
          className={`block truncate rounded-md border border-line bg-page px-2.5 text-base leading-8.5 ${draft ? '' : 'text-hint'}`}
        >
          {draft || followHint}
        </span>
      </button>
      <IconButton label="更多操作" className="mx-1.5" onPressed={onMore}>
        <PlusCircle className="size-7.5 text-accent" />
      </IconButton>
    </div>
  )
}
