import { useState } from 'react'
import { showToast } from '#/common/navigation/toast'
import { getNetworkImageData } from '#/common/pictures/picture-cache'
import { saveImage } from '#/common/pictures/save-image'
import { LocalMedia, type Media, RemoteMedia } from '#/common/uploads/media'
import { IconButton } from '#/widgets/controls/icon-button'
import { Spinner } from '#/widgets/controls/spinner'
import DownloadSimple from '~icons/ph/download-simple'
import { DarkScreen } from './dark-screen'
import { NetworkPicture } from './network-picture'
import { useMediaAddress } from './use-media-address'
import { Zoomable } from './zoomable'

/** A picture as large as the screen, to zoom into and to save. A tap closes it. */
export function PicturePage({ media, close }: { media: Media; close: () => void }) {
  const address = useMediaAddress(media)
  const [isSaving, setSaving] = useState(false)

  async function save() {
    setSaving(true)
    const picture =
      media instanceof LocalMedia ? media.file : address && (await getNetworkImageData(address))
    const isSaved = picture && (await saveImage(picture, media.suggestName))
    setSaving(false)
    if (!isSaved) return
    showToast(`已保存至相册/${import.meta.env.VITE_PRODUCT_NAME}`)
    close()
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
