import { useImperativeHandle, useState } from 'react'
import { auntieApi } from '#/api/auntie-api'
import type { ValueController } from '#/base/state/value-controller'
import { showToast } from '#/common/navigation/toast'
import { Media, UploadMedia } from '#/common/uploads/media'
import { allUploaded, uploaded } from '#/common/uploads/upload-checks'
import type { DetailsResponseContent, PhotoType } from '#/models/api/auntie/details-content'
import { checkForm } from '#/widgets/form/save-form'
import { useForm } from '#/widgets/form/use-form'
import { Card } from '#/widgets/frame/card'
import type { Move } from '#/widgets/lists/reorderable'
import { MediaMultiPickUploader } from '#/widgets/media/picking/media-multi-pick-uploader'
import { MediaSinglePickUploader } from '#/widgets/media/picking/media-single-pick-uploader'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import type { SectionProps } from './use-section'

type PhotoValues = { avatar: Media } & Record<PhotoType, readonly Media[]>

/** The service's id of each photo that is on her record. */
const ids = new WeakMap<Media, number | undefined>()

function storedPhotos({ avatar, avatarShow, images = [] }: DetailsResponseContent) {
  const group = (kind: PhotoType) =>
    images
      .filter(({ type }) => type === kind)
      .map(({ id, url, thumbUrl }) => {
        const media = Media.remote({ remotePath: url, remoteThumbPath: thumbUrl })
        ids.set(media, id)
        return media
      })
  return {
    avatar: Media.stored(avatar, avatarShow),
    publicity: group('publicity'),
    license: group('license'),
    privacy: group('privacy'),
  }
}

const checks = {
  avatar: uploaded({ failed: '头像上传失败, 请重新上传!' }),
  publicity: allUploaded('照片或者视频'),
  license: allUploaded('资格证照片'),
  privacy: allUploaded('内部可见照片'),
}

/** Saves each change at once, and can be left when all uploads have arrived. */
export function PhotoTab({ unicode, data, ref }: SectionProps<DetailsResponseContent>) {
  const [first] = useState(() => storedPhotos(data))
  const form = useForm<PhotoValues>(first)
  const { rows } = form
  useImperativeHandle(ref, () => ({ onNextOrSave: () => checkForm(form, checks) }))

  return (
    <>
      <Card className="flex flex-col items-center gap-2">
        <MediaSinglePickUploader
          className="h-30 w-22.5"
          retouch
          cropRatio={0.75}
          placeholder={'上传头像\n和生活照'}
          controller={rows.avatar}
          register={avatar => auntieApi.saveAuntiePhoto({ unicode, avatar })}
          loadStored={async () => storedPhotos(await auntieApi.details({ unicode })).avatar}
        />
        上传头像和生活照
      </Card>
      <PhotoGroup
        unicode={unicode}
        type="publicity"
        title="添加照片或者视频"
        hint="(长按图片和视频可拖放排序)"
        controller={rows.publicity}
      />
      <PhotoGroup
        unicode={unicode}
        type="license"
        title="添加资格证照片"
        controller={rows.license}
      />
      <PhotoGroup
        unicode={unicode}
        type="privacy"
        title="添加内部可见照片"
        hint="(仅对内展示，分享后不会显示在简历)"
        controller={rows.privacy}
      />
    </>
  )
}

interface PhotoGroupProps {
  unicode: string
  type: PhotoType
  title: string
  hint?: string
  controller: ValueController<readonly Media[]>
}

function PhotoGroup({ unicode, type, title, hint, controller }: PhotoGroupProps) {
  async function register(url: string, media: Media) {
    ids.set(media, (await auntieApi.saveAuntiePhoto({ unicode, url, type })).id)
    // After a second attempt the service has it behind those that were saved before.
    const others = controller.value?.filter(photo => photo !== media) ?? []
    const isWaiting = (photo: Media) => Number(!ids.has(photo))
    controller.value = [...others, media].sort((a, b) => isWaiting(a) - isWaiting(b))
  }

  /** A save without an answer gives none: only her record can tell whether the photo is there. */
  async function findId(media: Media) {
    const path = media instanceof UploadMedia && media.task.storedPath
    if (ids.has(media) || !path) return ids.get(media)
    const { images = [] } = await auntieApi.details({ unicode })
    return images.find(({ url }) => url?.includes(path))?.id
  }

  async function removeFromRecord(media: Media) {
    const id = await findId(media)
    if (id !== undefined) await auntieApi.deleteAuntiePhoto({ unicode, id })
    return true
  }

  async function reorder({ moved, target, before }: Move<Media>) {
    const [id, neighbourId] = [ids.get(moved), ids.get(target)]
    if (id === undefined || neighbourId === undefined) {
      showToast('请上传完成再排序!')
      return false
    }
    const call = auntieApi.reorderImage({ unicode, id, neighbourId, isBefore: before })
    return !!(await runWithOverlay('加载中...', call))
  }

  return (
    <Card isFlush className="p-1">
      <div className="flex flex-wrap items-baseline gap-x-2 px-2 pt-2">
        <h2 className="font-medium text-base">{title}</h2>
        {hint && <p className="text-danger text-xs">{hint}</p>}
      </div>
      <MediaMultiPickUploader
        reorderable
        controller={controller}
        name={`auntie ${unicode} ${type}`}
        register={register}
        onDelete={media => runWithOverlay('加载中...', removeFromRecord(media))}
        // Only the resume's photos have an order on the service.
        onMediaReorder={type === 'publicity' ? reorder : undefined}
      />
    </Card>
  )
}
