import { useController } from '#/base/state/use-controller'
import type { ValueController } from '#/base/state/value-controller'
import { videoHits } from '#/common/pictures/compress-media'
import type { Media, MediaType } from '#/common/uploads/media'
import { editImage } from './image-media-editor'
import { showMediaActions } from './media-actions'
import { pickMedia } from './pick-media'
import { startUpload, type UploadProps } from './start-upload'

export interface SinglePickProps extends UploadProps {
  controller?: ValueController<Media>
  /** Pictures only, unless given. */
  typeLimits?: readonly MediaType[]
  /** False lets a picked medium wait for "上传". */
  autoUpload?: boolean
  /** Opens a picked photo in the editor first. */
  retouch?: boolean
  /** Width by height of the editor's frame; free unless given. */
  cropRatio?: number
}

/** The one medium of a box or a row, and what a tap on that does. */
export function useSinglePick(props: SinglePickProps) {
  const { typeLimits = ['image'], autoUpload, retouch, cropRatio } = props
  const [controller, media] = useController(props.controller)

  async function pick() {
    const [file] = await pickMedia({ typeLimits })
    if (!file) return
    const edited = retouch && !videoHits(file.name) ? await editImage(file, cropRatio) : undefined
    controller.value = startUpload(edited ?? file, props, autoUpload)
  }

  const showActions = () =>
    media ? showMediaActions(media, { name: '重新选择', perform: pick }) : pick()
  return { media, showActions }
}
