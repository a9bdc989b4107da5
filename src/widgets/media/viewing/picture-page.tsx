import { useState } from 'react'
import { showToast } from '#/common/navigation/toast'
import { getNetworkImageData } from '#/common/pictures/picture-cache'
import { closeOnceSaved } from '#/common/sharing/share-outcome'
import { type Media, RemoteMedia, UploadMedia } from '#/common/uploads/media'
import { IconButton } from '#/widgets/controls/icon-button'
import { Spinner } from '#/widgets/controls/spinner'
import { DarkScreen } from '#/widgets/media/dark-screen'
import { NetworkPicture } from '#/widgets/media/network-picture'
import { useMediaAddress } from '#/widgets/media/use-media-address'
import DownloadSimple from '~icons/ph/download-simple'
import { Zoomable } from './zoomable'

/** A picture as large as the screen, to zoom into and to save. A tap closes it. */
export function PicturePage({ media, close }: { media: Media; close: () => void }) {
  const address = useMediaAddress(media)
  const [isSaving, setSaving] = useState(false)

  async function save() {
    setSaving(true)
    const picture =
      media instanceof UploadMedia
        ? media.task.file
        : address && (await getNetworkImageData(address))
    if (picture) await closeOnceSaved(picture, close, media.suggestName)
    else showToast('图片无法读取')
    setSaving(false)
  }

  return (
    <DarkScreen
      footer={
        <div className="flex h-13 items-center justify-end pr-5">
          {isSaving ? (
            <Spinner className="m-2.5 size-6" />
          ) : (
            <IconButton label="保存至相册" onPressed={save}>
              <DownloadSimple className="size-6" />
            </IconButton>
          )}
        </div>
      }
    >
      <Zoomable onPressed={() => close()}>
        {media instanceof RemoteMedia ? (
          <NetworkPicture address={address} fit="contain" className="size-full bg-transparent!" />
        ) : (
          <img src={address} alt="" decoding="async" className="size-full object-contain" />
        )}
      </Zoomable>
    </DarkScreen>
  )
}
