export interface Reencoding {
  blob: Blob
  type: 'image/jpeg' | 'image/png'
  /** Up to 100; only JPEG has one. */
  quality: number
  /** Large photos shrink as long as they still cover this; none is enlarged. */
  cover: { width: number; height: number }
}

async function reencode({ blob, type, quality, cover }: Reencoding) {
  const picture = await createImageBitmap(blob)
  const shrink = Math.max(1, Math.min(picture.width / cover.width, picture.height / cover.height))
  const canvas = new OffscreenCanvas(
    Math.round(picture.width / shrink),
    Math.round(picture.height / shrink),
  )
  const context = canvas.getContext('2d') as OffscreenCanvasRenderingContext2D
  if (type === 'image/jpeg') {
    // Transparent parts would turn black.
    context.fillStyle = 'white'
    context.fillRect(0, 0, canvas.width, canvas.height)
  }
  context.imageSmoothingQuality = 'high'
  context.drawImage(picture, 0, 0, canvas.width, canvas.height)
  return canvas.convertToBlob({ type, quality: quality / 100 })
}

addEventListener('message', async ({ data }: MessageEvent<Reencoding>) => {
  postMessage(await reencode(data).catch(error => error))
})
