import { expect, test, vi } from 'vitest'
import { redraw } from './redraw'

const draws = ['fillRect', 'scale', 'translate', 'transform', 'drawImage']

test('a photo of 48 megapixels fits into the canvas of an older iPhone, in its own shape', async () => {
  vi.stubGlobal('createImageBitmap', () => ({ width: 8064, height: 6048, close() {} }))
  const canvas = { width: 1, height: 1 }
  const context = { canvas, ...Object.fromEntries(draws.map(name => [name, () => {}])) }
  const cover = { width: Infinity, height: Infinity }
  await redraw(context as unknown as CanvasRenderingContext2D, {
    blob: new Blob(),
    type: 'image/jpeg',
    quality: 95,
    cover,
  })
  expect(canvas.width * canvas.height).toBeLessThanOrEqual(4096 * 4096)
  expect(canvas.width).toBeGreaterThan(4600)
  expect(canvas.width / canvas.height).toBeCloseTo(4 / 3, 3)
})
