import type { ValueController } from '#/base/state/value-controller'
import { profileUtils } from '#/common/session/profile-utils'
import { type Media, RemoteMedia, UploadMedia } from '#/common/uploads/media'
import { isUnfinished } from '#/common/uploads/upload-checks'

/** What each grid had not saved when it was closed, by the user and the name of the grid. */
const unsaved = new Map<string, readonly UploadMedia[]>()

/**
 * Uploads go on once their grid is closed, and may fail then: a grid of the same name has them again.
 * Gives the function that remembers what this one leaves behind.
 */
export function takeUpUnsaved(grid: ValueController<readonly Media[]>, name: string) {
  const key = `${profileUtils.profile.user?.unicode} ${name}`
  const shown = grid.value ?? []
  const missing = unsaved.get(key)?.filter(media => !shown.some(other => isSame(other, media)))
  if (missing?.length) grid.value = [...shown, ...missing]
  return () => {
    unsaved.set(key, grid.value?.filter(isUnfinished) ?? [])
  }
}

/** What has been saved since is shown from the record, unless that was loaded earlier. */
export function isSame(shown: Media, unsaved: Media) {
  const path = unsaved instanceof UploadMedia && unsaved.task.storedPath
  if (shown instanceof RemoteMedia && path) return shown.mediaPath.includes(path)
  return shown === unsaved
}
