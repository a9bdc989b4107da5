import { webAddress } from '#/common/navigation/web-address'
import { Media } from '#/common/uploads/media'

/** A job without an icon shows the web host's, which has no path that a save would send. */
export function jobIcon(path: string | undefined, thumbnail?: string) {
  return (
    Media.stored(path, thumbnail) ??
    Media.remote({ remoteFullPath: webAddress('/statics/employimg/default.png') })
  )
}
