import { type Reencoding, redraw } from './redraw'

async function reencode(reencoding: Reencoding) {
  const canvas = new OffscreenCanvas(1, 1)
  await redraw(canvas.getContext('2d'), reencoding)
  return canvas.convertToBlob({ type: reencoding.type, quality: reencoding.quality / 100 })
}

addEventListener('message', async ({ data }: MessageEvent<Reencoding>) => {
  // As a text: on older iPhones an error cannot be handed over, and the page would wait for ever.
  postMessage(await reencode(data).catch(String))
})
