/*
 * Takes or picks photos and videos through Capacitor's Camera plugin and gives them as File
 * objects. Both exported functions pass the plugin's promise through unlessCancelled, so a user
 * who backs out gets an empty list while other failures are thrown; read then loads each result
 * from its web path.
 */
import {
  Camera,
  CameraErrorCode,
  type MediaResult,
  MediaType,
  MediaTypeSelection,
} from '@capacitor/camera'
import type { Kind } from './camera'

type Picked = Pick<MediaResult, 'type' | 'webPath' | 'thumbnail'>

export async function capture(kind: Kind) {
  const taking =
    kind === 'image' ? Camera.takePhoto({}) : Camera.recordVideo({ isPersistent: false })
  const taken = await unlessCancelled(taking)
  return taken ? [await read(taken)] : []
}

export async function chooseFromGallery(kinds: readonly Kind[], limit: number) {
  const only = { image: MediaTypeSelection.Photo, video: MediaTypeSelection.Video }
  // Exactly one kind narrows the gallery to it; two, or none, show everything.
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
async function read({ type, webPath = '', thumbnail }: Picked) {
  const content = await load(webPath)
  const name = webPath.replace(/^.*\//, '')
  if (type === MediaType.Video) {
    // A video whose type was not recognised is labelled MP4, so that it still counts as a video.
    const isKnown = content.type.startsWith('video/')
    return new File([content], name, { type: isKnown ? content.type : 'video/mp4' })
  }
  // Android's web view cannot read HEIC; the album gives a smaller JPEG with it.
  const isHeic = (await content.slice(4, 8).text()) === 'ftyp'
  // HEIC files carry ftyp in bytes 4 to 7, and JPEG files do not. Without a thumbnail the original
  // is kept.
  const photo = isHeic && thumbnail ? await load(`data:image/jpeg;base64,${thumbnail}`) : content
  return new File([photo], name, { type: photo.type })
}

/**
 * fetch does not reject on an error status, so both that and a network failure are turned into an
 * empty Blob here.
 */
const load = (address: string) =>
  fetch(address)
    .then(answer => (answer.ok ? answer.blob() : new Blob()))
    .catch(() => new Blob())
