import {
  Camera,
  CameraErrorCode,
  type MediaResult,
  MediaType,
  MediaTypeSelection,
} from '@capacitor/camera'
import type { Kind } from './camera'

type Picked = Pick<MediaResult, 'type' | 'webPath'>

export async function capture(kind: Kind) {
  const taking =
    kind === 'image' ? Camera.takePhoto({}) : Camera.recordVideo({ isPersistent: false })
  const taken = await unlessCancelled(taking)
  return taken ? [await read(taken)] : []
}

export async function chooseFromGallery(kinds: readonly Kind[], limit: number) {
  const only = { image: MediaTypeSelection.Photo, video: MediaTypeSelection.Video }
  const [kind, other] = kinds
  const chosen = await unlessCancelled(
    Camera.chooseFromGallery({
      mediaType: kind && !other ? only[kind] : MediaTypeSelection.All,
      allowMultipleSelection: limit > 1,
      limit,
    }),
  )
  return Promise.all(chosen?.results.map(read) ?? [])
}

const cancellations: unknown[] = [
  CameraErrorCode.TakePhotoCancelled,
  CameraErrorCode.RecordVideoCancelled,
  CameraErrorCode.ChooseMediaCancelled,
]

function unlessCancelled<T>(picking: Promise<T>) {
  return picking.catch(error => {
    if (!cancellations.includes(error?.code)) throw error
    return undefined
  })
}

/** One that cannot be read comes as an empty file, so that it does not take the others with it. */
async function read({ type, webPath = '' }: Picked) {
  const content = await fetch(webPath)
    .then(answer => (answer.ok ? answer.blob() : new Blob()))
    .catch(() => new Blob())
  const isVideo = type === MediaType.Video
  return new File([content], webPath.replace(/^.*\//, ''), {
    type: isVideo && !content.type.startsWith('video/') ? 'video/mp4' : content.type,
  })
}
