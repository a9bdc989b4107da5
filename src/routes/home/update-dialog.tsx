import { useState } from 'react'
import { asking, urgency } from '#/api/client/urgency'
import { userApi } from '#/api/user-api'
import { httpAddress } from '#/base/http-address'
import type { ValueOf } from '#/base/records/record'
import { wait } from '#/base/tasks/wait'
import { pages } from '#/common/navigation/navigator'
import { showToast } from '#/common/navigation/toast'
import { authorized } from '#/common/session/failures'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { profileUtils } from '#/common/session/profile-utils'
import type { CheckUpdateResponseContent } from '#/models/api/user/settings-content'
import { installUpdate } from '#/platform/network/update'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { useLayer } from '#/widgets/frame/use-layer'
import Rocket from '~icons/fluent-emoji-flat/rocket'

type Update = ValueOf<typeof CheckUpdateResponseContent>

/** Keeps a second question from standing above the first. */
let isAsking = false

/** Asks the service for a newer version a moment later, and offers it when there is one. */
export async function offerUpdate() {
  if (profileNotifier.company?.code === import.meta.env.VITE_UPDATE_EXEMPT_COMPANY) return
  await wait(1000)
  if (isAsking || !profileUtils.profile.token) return
  isAsking = true
  try {
    const update = await authorized(asking(() => urgency.outOfSight, userApi.checkUpdate))
    // Neither back nor a tap outside closes it.
    if (update.update) await pages.push('busy', <UpdateDialog update={update} />).closed
  } catch {
    // The user has been told.
  } finally {
    isAsking = false
  }
}

function UpdateDialog({ update }: { update: Update }) {
  const { enforce, newVersion, upgradeText, downloadUrl } = update
  const { close } = useLayer()
  const [progress, setProgress] = useState<number>()
  const title = `新版本V${newVersion ?? ''}`

  async function install() {
    setProgress(0)
    try {
      await installUpdate(httpAddress(downloadUrl), setProgress)
      if (!enforce) close()
    } catch {
      showToast('更新失败, 请重试!')
    }
    setProgress(undefined)
  }

  return (
    <div
      role="alertdialog"
      aria-modal
      aria-label={title}
      className="bubble flex max-h-[85%] w-75 flex-col rounded-2xl bg-raised p-5 shadow-xl"
    >
      <Rocket className="mx-auto size-24 shrink-0" />
      <h2 className="mt-3 text-center font-semibold text-lg">{title}</h2>
      <div className="my-4 min-h-0 overflow-y-auto whitespace-pre-line leading-relaxed">
        {upgradeText}
      </div>
      {progress === undefined ? (
        <>
          <PrimaryButton isRound className="text-base" onPressed={install}>
            立即体验
          </PrimaryButton>
          {!enforce && (
            <button type="button" className="-mb-2 h-11 shrink-0 text-hint" onClick={() => close()}>
              以后再说
            </button>
          )}
        </>
      ) : (
        <div
          role="progressbar"
          aria-valuenow={Math.round(progress * 100)}
          className="my-4.5 h-2 overflow-hidden rounded-full bg-hint/20"
        >
          <div className="h-full bg-accent" style={{ width: `${progress * 100}%` }} />
        </div>
      )}
    </div>
  )
}
