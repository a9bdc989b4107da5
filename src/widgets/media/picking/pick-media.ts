import { showToast } from '#/common/navigation/toast'
import { toJpg, videoHits } from '#/common/pictures/compress-media'
import type { MediaType } from '#/common/uploads/media'
import { capture, chooseFromAlbum } from '#/platform/media/camera'
import { showLoading } from '#/widgets/overlays/dialogs'
import { showBottomChoices } from '#/widgets/pickers/bottom-choices'

interface PickOptions {
  maxPicked?: number
  /** Both kinds unless given. */
  typeLimits?: readonly MediaType[]
}

const cameraTexts = { image: '拍照', video: '录像' }

/**
 * Asks for the camera or the album, and gives what was picked: pictures as JPEG, videos under a
 * video's name. Nothing when it was cancelled; of whatever else is left out the user has been told.
 */
export async function pickMedia({ maxPicked = 1, typeLimits = ['image', 'video'] }: PickOptions) {
  const limit = Math.max(1, maxPicked)
  const source = await showBottomChoices([
    ...typeLimits.map(type => ({ name: cameraTexts[type], open: () => capture(type), of: '相机' })),
    { name: '从相册选', open: () => chooseFromAlbum(typeLimits, limit), of: '相册' },
  ])
  if (!source) return []
  const files = await source.open().catch(() => {
    showToast(`无法使用${source.of}, 请在系统设置中允许访问`)
    return []
  })
  if (files.length > limit) showToast(`一次最多选择${limit}个, 其余的未添加`)
  return files.length > 0 ? readable(files.slice(0, limit), typeLimits) : []
}

async function readable(files: File[], types: readonly MediaType[]) {
  // Only converting takes long enough for somebody to save the form meanwhile.
  const hide = files.some(file => file.type !== 'image/jpeg') ? showLoading() : undefined
  const good: File[] = []
  // One after the other: all in one go would make the page stutter.
  for (const file of files) {
    const prepared = await prepare(file, types).catch(() => undefined)
    if (prepared) good.push(prepared)
  }
  hide?.()
  if (good.length < files.length) showToast(`有${files.length - good.length}个文件无法读取, 未添加`)
  return good
}

async function prepare(file: File, types: readonly MediaType[]) {
  // Not every chooser knows the type of a file.
  const isVideo = file.type.startsWith('video/') || /\.(mp4|avi|mov|m4v|3gp)$/i.test(file.name)
  if (file.size === 0) throw new Error('Empty')
  if (!types.includes(isVideo ? 'video' : 'image')) throw new Error('Not of the kind asked for')
  if (!isVideo) return toJpg(file)
  // Once it is stored only its name tells a video, and an iPhone's ".MOV" would not.
  const name = videoHits(file.name) ? file.name : `${file.name.replace(/\.[^.]*$/, '')}.mp4`
  return new File([file], name, { type: file.type })
}
