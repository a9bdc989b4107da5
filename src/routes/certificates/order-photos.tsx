import { useLayoutEffect, useState } from 'react'
import { certificateApi } from '#/api/certificate-api'
import { ValueController } from '#/base/state/value-controller'
import { Media } from '#/common/uploads/media'
import type { OrderDetailsImageListItem as Image } from '#/models/api/certificate/order-content'
import { MediaMultiPickUploader } from '#/widgets/media/picking/media-multi-pick-uploader'
import { isSame } from '#/widgets/media/picking/unsaved'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'

/** The service's id of each photo that its order has. */
const ids = new WeakMap<Media, number>()

/** What a grid shows: the photos that the order has, and those still on their way to it. */
class Photos extends ValueController<readonly Media[]> {
  /** A photo that is shown already stays the same medium, and so is not downloaded or redrawn. */
  takeOver(images: readonly Image[]) {
    const shown = this.value ?? []
    const saved = images.map(({ imageId, url }) => {
      const media =
        shown.find(media => ids.get(media) === imageId) ?? Media.remote({ remoteFullPath: url })
      ids.set(media, imageId)
      return media
    })
    // One whose save got no answer may be among the saved.
    const isSaved = (media: Media) => ids.has(media) || saved.some(other => isSame(other, media))
    this.value = [...saved, ...shown.filter(media => !isSaved(media))]
  }
}

interface OrderPhotosProps {
  orderNo: string
  /** The student's line, or 0 for the order as a whole. */
  studentId: number
  images: readonly Image[]
  kind: '培训照片' | '考试照片'
}

/** Each photo joins the order when its upload ends, whether this screen is still open or not. */
export function OrderPhotos({ orderNo, studentId, images, kind }: OrderPhotosProps) {
  const [photos] = useState(() => new Photos())
  useLayoutEffect(() => photos.takeOver(images), [photos, images])

  async function save(imagePath: string, media: Media) {
    const { imageId } = await certificateApi.newOrderImage({ orderNo, studentId, imagePath })
    ids.set(media, imageId)
  }

  async function remove(media: Media) {
    const imageId = ids.get(media)
    if (imageId === undefined) return true
    return !!(await runWithOverlay(
      '正在删除...',
      certificateApi.deleteOrderImage({ orderNo, imageId }),
    ))
  }

  return (
    <MediaMultiPickUploader
      controller={photos}
      name={`certificate ${orderNo} ${studentId}`}
      placeholder={<span className="text-xs">{`上传\n${kind}`}</span>}
      register={save}
      onDelete={remove}
    />
  )
}
