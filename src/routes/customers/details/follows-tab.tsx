import { useState } from 'react'
import { customerApi } from '#/api/customer-api'
import { usePagedList } from '#/common/loading/use-paged-list'
import type { CustomerStatus } from '#/models/values/statuses'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import type { CustomerProps } from './customer-props'
import { showFollowActions } from './follow-actions'
import { FollowBar, type FollowBarProps } from './follow-bar'
import { FollowCard } from './follow-card'
import { showFollowInput } from './follow-input'
import { postFollowPhotos } from './post-follow-photos'

/** What has passed between the staff and the customer, and the bar to add to it. */
export function FollowsTab({ customer, onChanged }: CustomerProps) {
  const { unicode, status } = customer
  const [draft, setDraft] = useState('')
  const [unsentStatus, setUnsentStatus] = useState<CustomerStatus>()
  const follows = usePagedList({
    load: ({ page, limit }) => customerApi.follows({ unicode, page, limit }),
    keyOf: (_, place) => place,
    on: ['customers'],
  })

  async function post(call: Promise<object>, status?: CustomerStatus) {
    if (!(await runWithOverlay('正在保存...', call))) return false
    onChanged(status ? { status } : {})
    setUnsentStatus(undefined)
    void follows.refresh()
    return true
  }

  async function write() {
    const note = await showFollowInput({ draft, status, picked: unsentStatus, onTyped: setDraft })
    if (!note) return
    const call = customerApi.postFollowText(unicode, note.text, note.status)
    if (await post(call, note.status)) setDraft('')
    else setUnsentStatus(note.status)
  }

  async function postPhotos(files: File[]) {
    if (await postFollowPhotos(unicode, files)) void follows.refresh()
  }

  const bar: Omit<FollowBarProps, 'onMore'> = {
    status,
    draft,
    onStatusPicked: status => post(customerApi.postFollowStatus(unicode, status), status),
    onWrite: write,
  }

  return (
    <>
      <PagedListView list={follows} gap={8}>
        {follow => <FollowCard follow={follow} />}
      </PagedListView>
      <div className="border-line border-t bg-card pb-[env(safe-area-inset-bottom)]">
        <FollowBar
          {...bar}
          onMore={() => showFollowActions({ bar, customer, onPhotosPicked: postPhotos })}
        />
      </div>
    </>
  )
}
