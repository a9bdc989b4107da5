import { useState } from 'react'
import { customerApi } from '#/api/customer-api'
import { usePagedList } from '#/common/loading/use-paged-list'
import { Media, type UploadMedia } from '#/common/uploads/media'
import type { CustomerStatus } from '#/models/values/statuses'
import { PrimaryButton, SecondaryButton } from '#/widgets/controls/buttons'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import { confirm } from '#/widgets/overlays/dialogs'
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
  /** Each pick stays a follow-up of its own: mixed with another, it would be posted again unasked. */
  const [unsentPicks, setUnsentPicks] = useState<readonly (readonly UploadMedia[])[]>([])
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

  async function postPhotos(photos: readonly UploadMedia[]) {
    if (await postFollowPhotos(unicode, photos)) void follows.refresh()
    else setUnsentPicks(unsent => [...unsent, photos])
  }

  async function resendPhotos() {
    setUnsentPicks([])
    for (const photos of unsentPicks) await postPhotos(photos)
  }

  const onPhotosPicked = (files: File[]) => postPhotos(files.map(file => Media.upload(file)))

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
        {unsentPicks.length > 0 && (
          <UnsentPhotos
            count={unsentPicks.flat().length}
            onSend={resendPhotos}
            onDelete={() => setUnsentPicks([])}
          />
        )}
        <FollowBar {...bar} onMore={() => showFollowActions({ bar, customer, onPhotosPicked })} />
      </div>
    </>
  )
}

interface UnsentPhotosProps {
  count: number
  onSend: () => void
  onDelete: () => void
}

function UnsentPhotos({ count, onSend, onDelete }: UnsentPhotosProps) {
  async function askAndDelete() {
    if (await confirm('确认删除待发送的照片?')) onDelete()
  }

  return (
    <div className="flex items-center gap-2 border-line border-b px-3 py-2">
      <span className="min-w-0 flex-1">{count}张照片待发送</span>
      <SecondaryButton size="small" onPressed={askAndDelete}>
        删除
      </SecondaryButton>
      <PrimaryButton size="small" onPressed={onSend}>
        重新发送
      </PrimaryButton>
    </div>
  )
}
