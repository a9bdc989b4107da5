import { readFileSync, writeFileSync } from 'node:fs'
import { crc32, deflateSync } from 'node:zlib'
import { Resvg } from '@resvg/resvg-js'

export const ground = '#e2efec'

const { icons } = JSON.parse(
  readFileSync('node_modules/@iconify-json/fluent-emoji-flat/icons.json', 'utf8'),
)

/** Draws the app's logo over a picture of the template, in that picture's size. */
export function drawLogo(path, { share, background = ground, isRound = false }) {
  const header = readFileSync(path)
  const [width, height] = [header.readUInt32BE(16), header.readUInt32BE(20)]
  const size = Math.min(width, height) * share
  const svg = `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}">
    <rect width="100%" height="100%" rx="${isRound ? width / 2 : 0}" fill="${background}"/>
    <svg x="${(width - size) / 2}" y="${(height - size) / 2}" width="${size}" height="${size}"
      viewBox="0 0 32 32">${icons['house-with-garden'].body}</svg>
  </svg>`
  const picture = new Resvg(svg, { font: { loadSystemFonts: false } }).render()
  writeFileSync(path, background === 'none' || isRound ? picture.asPng() : opaquePng(picture))
}

/** The App Store refuses an icon that has a channel for opacity, even an unused one. */
function opaquePng({ width, height, pixels }) {
  const rows = Buffer.alloc(height * (1 + width * 3))
  for (let pixel = 0; pixel < width * height; pixel++) {
    // Each row starts with a zero: it is not filtered.
    const at = pixel * 3 + Math.floor(pixel / width) + 1
    for (const channel of [0, 1, 2]) rows[at + channel] = pixels[pixel * 4 + channel]
  }
  const eightBitsRgb = Buffer.from([8, 2, 0, 0, 0])
  return Buffer.concat([
    Buffer.from('89504e470d0a1a0a', 'hex'),
    chunk('IHDR', Buffer.concat([word(width), word(height), eightBitsRgb])),
    chunk('IDAT', deflateSync(rows)),
    chunk('IEND', Buffer.alloc(0)),
  ])
}

function chunk(type, data) {
  const body = Buffer.concat([Buffer.from(type), data])
  return Buffer.concat([word(data.length), body, word(crc32(body))])
}

const word = number => Buffer.from(number.toString(16).padStart(8, '0'), 'hex')
