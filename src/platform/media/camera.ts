import { isIos, isNative } from '#/platform/platform'

export type Kind = 'image' | 'video'

/** A new photo or video; none when the user left the camera. */
export async function capture(kind: Kind): Promise<File[]> {
  if (isNative) return (await import('./camera-device')).capture(kind)
  return chooseFiles([kind], { capture: 'environment' })
}

/** What the user chose among the phone's photos and videos. Not every chooser holds to the limit. */
export async function chooseFromAlbum(kinds: readonly Kind[], limit: number): Promise<File[]> {
  // An iPhone's web view asks for no right to all photos, and hands out JPEG in place of HEIC.
  if (isNative && !isIos) return (await import('./camera-device')).chooseFromGallery(kinds, limit)
  return chooseFiles(kinds, { multiple: limit > 1 })
}

function chooseFiles(kinds: readonly Kind[], options: { capture?: string; multiple?: boolean }) {
  const input = document.createElement('input')
  Object.assign(input, options)
  input.type = 'file'
  input.accept = kinds.map(kind => `${kind}/*`).join()
  input.hidden = true
  // Safari forgets an input that is not in the page while its chooser is open.
  document.body.append(input)
  return new Promise<File[]>(resolve => {
    input.onchange = input.oncancel = () => {
      resolve([...(input.files ?? [])])
      input.remove()
    }
    input.click()
  })
}
