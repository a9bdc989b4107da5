import { type PictureEdit, type Size, unedited } from './picture-edit'

export interface Reencoding {
  blob: Blob
  type: 'image/jpeg' | 'image/png'
  /** Up to 100; only JPEG has one. */
  quality: number
  /** Large photos shrink as long as they still cover this; none is enlarged. */
  cover: Size
  edit?: PictureEdit
}

/** Before iOS 18 an iPhone gives no canvas above 4096 × 4096; rounding may add a little. */
const mostPixels = 16_700_000

type Context = CanvasRenderingContext2D | OffscreenCanvasRenderingContext2D

/** Draws a picture anew on the canvas of a context, which takes the size of the result. */
export async function redraw(context: Context | null, { blob, type, cover, edit }: Reencoding) {
  if (!context) throw new Error('No memory is left for a canvas')
  const picture = await createImageBitmap(blob)
  const { orientation, crop } = edit ?? unedited(picture)
  const [width, height] = [crop.width * picture.width, crop.height * picture.width]
  const shrink = Math.max(
    1,
    Math.min(width / cover.width, height / cover.height),
    Math.sqrt((width * height) / mostPixels),
  )
  const { canvas } = context
  canvas.width = Math.max(1, Math.round(width / shrink))
  canvas.height = Math.max(1, Math.round(height / shrink))
  if (type === 'image/jpeg') {
    // Transparent parts would turn black.
    context.fillStyle = 'white'
    context.fillRect(0, 0, canvas.width, canvas.height)
  }
  context.imageSmoothingQuality = 'high'
  context.scale(canvas.width / width, canvas.height / height)
  context.translate(width / 2 - crop.x * picture.width, height / 2 - crop.y * picture.width)
  context.transform(...orientation, 0, 0)
  context.drawImage(picture, -picture.width / 2, -picture.height / 2)
  picture.close()
}
