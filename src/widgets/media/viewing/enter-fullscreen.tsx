import { pushPage } from '#/common/navigation/navigator'
import type { Media } from '#/common/uploads/media'
import { PicturePage } from './picture-page'
import { VideoPage } from './video-page'

/** Opens a picture to zoom into and save, or plays a video. */
export async function enterFullscreen(media: Media) {
  const Page = media.isVideo ? VideoPage : PicturePage
  await pushPage(close => <Page media={media} close={close} />)
}
