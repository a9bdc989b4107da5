import { useRef } from 'react'
import { useController } from '#/base/state/use-controller'
import type { ValueController } from '#/base/state/value-controller'
import { pages } from '#/common/navigation/navigator'
import { videoHits } from '#/common/pictures/compress-media'
import type { Media, MediaType, UploadMedia } from '#/common/uploads/media'
import { isUnfinished } from '#/common/uploads/upload-checks'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { editImage } from './image-media-editor'
import { showMediaActions } from './media-actions'
import { pickMedia } from './pick-media'
import { startUpload, type UploadProps } from './start-upload'

export interface SinglePickProps extends UploadProps {
  controller: ValueController<Media>
  /** Pictures only, unless given. */
  typeLimits?: readonly MediaType[]
  /** False lets a picked medium wait for "上传". */
  autoUpload?: boolean
  /** Opens a picked photo in the editor first. */
  retouch?: boolean
  /** Width by height of the editor's frame; free unless given. */
  cropRatio?: number
  /** With `register`: what is stored by now. Where a save had no answer, that may be the new medium. */
  loadStored?: () => Promise<Media | undefined>
}

/** The one medium of a box or a row, and what a tap on that does. */
export function useSinglePick(props: SinglePickProps) {
  const { typeLimits = ['image'], autoUpload, retouch, cropRatio, loadStored } = props
  const [controller, media, isRequired] = useController(props.controller)
  /** What is to be there again when an upload fails and is given up. */
  const last = useRef<Media>(undefined)

  async function pick() {
    const [file] = await pickMedia({ typeLimits })
    if (!file) return
    const { page } = pages
    const edited = retouch && !videoHits(file.name) ? await editImage(file, cropRatio) : undefined
    // Another user has signed in above the editor, which closed with all other pages.
    if (page?.leaving) return
    if (!isUnfinished(media)) last.current = media
    controller.value = startUpload(edited ?? file, props, autoUpload)
  }

  function show(media: Media | undefined) {
    controller.value = media
  }

  async function giveUp({ task }: UploadMedia) {
    if (!loadStored || !task.storedPath) return show(last.current)
    await runWithOverlay('加载中...', loadStored(), { onDone: show })
  }

  function showActions() {
    if (!media) return pick()
    const repick = { name: '重新选择', perform: pick }
    if (!isUnfinished(media)) return showMediaActions(media, repick)
    return showMediaActions(media, repick, { name: '删除', perform: () => giveUp(media) })
  }

  return { media, isRequired, showActions }
}
