import { getNetworkImageData } from './picture-cache'

const size = 999
const margin = 20
const logoSize = 200

/** A QR code on white as a PNG, with a picture in its middle if there is one. */
export async function paintQrcode(text: string, logoAddress?: string): Promise<Blob> {
  const [{ create }, logo] = await Promise.all([import('qrcode'), loadLogo(logoAddress)])
  // Can still be read when the picture hides a part of it.
  const { modules } = create(text, { errorCorrectionLevel: 'H' })
  const canvas = document.createElement('canvas')
  canvas.width = canvas.height = size
  const drawing = canvas.getContext('2d') as CanvasRenderingContext2D

  drawing.fillStyle = '#fff'
  drawing.fillRect(0, 0, size, size)
  drawing.fillStyle = '#111'
  // Whole pixels leave no gaps between the modules.
  const edge = (place: number) => margin + Math.round(((size - 2 * margin) * place) / modules.size)
  for (let row = 0; row < modules.size; row++) {
    for (let column = 0; column < modules.size; column++) {
      if (!modules.get(row, column)) continue
      const [x, y] = [edge(column), edge(row)]
      drawing.fillRect(x, y, edge(column + 1) - x, edge(row + 1) - y)
    }
  }
  const corner = (size - logoSize) / 2
  if (logo) {
    // The modules would show through transparent parts.
    drawing.fillStyle = '#fff'
    drawing.fillRect(corner, corner, logoSize, logoSize)
    drawing.drawImage(logo, corner, corner, logoSize, logoSize)
  }

  return new Promise((resolve, reject) => {
    canvas.toBlob(picture => (picture ? resolve(picture) : reject(new Error('No picture'))))
  })
}

/** Nothing when it cannot be had. */
async function loadLogo(address: string | undefined) {
  const data = address && (await getNetworkImageData(address))
  if (!data) return undefined
  const logo = new Image()
  logo.src = URL.createObjectURL(data)
  try {
    await logo.decode()
    return logo
  } catch {
    return undefined
  } finally {
    URL.revokeObjectURL(logo.src)
  }
}
