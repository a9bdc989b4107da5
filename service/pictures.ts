/*
 * Draws or reads the picture that a path names and returns it with its media type, or undefined if
 * there is none. The path is split into kind, name and format; the kind picks a painter, which
 * turns the name into SVG text. That text is sent as it is or rendered to PNG, so any painter can
 * serve both formats.
 */
import { readFile } from 'node:fs/promises'
import { avataaars } from '@dicebear/collection'
import { createAvatar } from '@dicebear/core'
import { Resvg } from '@resvg/resvg-js'
import qrcode from 'qrcode'
import { artwork } from './artwork'
import { icon } from './icons'

/**
 * Pictures by path, such as "icons/broom.svg": the same path always gives the same one. Those of
 * people end in ".png", since photos take far less of a phone to show than drawings.
 */
export async function picture(path: string) {
  if (path === 'videos/cleaning.mp4' || path === 'videos/lesson.mp4') {
    return { type: 'video/mp4', body: await readFile(new URL(`./${path}`, import.meta.url)) }
  }
  // "icons/broom.svg" gives kind icons, name broom and format svg. Names hold no dots or slashes,
  // and a path that does not fit leaves the kind empty, which finds no painter.
  const [, kind = '', name = '', format] = /^(\w+)\/([\w-]+)\.(svg|png)$/.exec(path) ?? []
  // Some painters return text and the one for codes a promise; await takes both.
  const drawing = await painters[kind]?.(name)
  if (!drawing) return undefined
  if (format === 'svg') return { type: 'image/svg+xml', body: drawing }
  // System fonts stay out, so text in a drawing does not depend on the machine.
  const options = {
    fitTo: { mode: 'width', value: 240 },
    font: { loadSystemFonts: false },
  } as const
  return { type: 'image/png', body: new Resvg(drawing, options).render().asPng() }
}

const painters: Record<string, (name: string) => string | undefined | Promise<string>> = {
  ...artwork,
  female: name => portrait(name, 'bob bun curly curvy longButNotTooLong straight01 straight02'),
  male: name => portrait(name, 'shortCurly shortFlat shortRound shortWaved theCaesar'),
  codes: name => qrcode.toString(name, { type: 'svg', width: 300 }),
  // An icon that does not exist yields no drawing, and so picture returns undefined.
  icons: name => icon(name) && svg(icon(name)),
  // The hue follows from the length of the name: broom has 5 letters and gets 235, as does any
  // other name of 5.
  photos: name =>
    svg(
      `<rect width="32" height="32" fill="hsl(${name.length * 47} 55% 90%)"/><rect y="23" width="32" height="9" fill="#ecd9bf"/><g transform="translate(5 5) scale(.69)">${icon(name)}</g>`,
    ),
  logos: name =>
    svg(
      `<rect width="32" height="32" rx="7" fill="#ffe8cc"/><g transform="translate(5 5) scale(.69)">${icon(name)}</g>`,
    ),
}

/**
 * Bodies are drawn on a grid of 32 by 32 units, shown at 6 pixels a unit.
 */
const svg = (body = '') =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="192" height="192" viewBox="0 0 32 32">${body}</svg>`

/**
 * The seed fixes each choice from the lists below, so a name keeps its face as long as these lists
 * stay the same.
 */
function portrait(seed: string, hair: string) {
  return createAvatar(avataaars, {
    seed,
    size: 300,
    top: hair.split(' ') as ['bob'],
    hairColor: ['2c1b18', '4a312c', '1c1c1c'],
    skinColor: ['ffdbb4', 'f2d3b1', 'edb98a'],
    eyes: ['default', 'happy'],
    eyebrows: ['default', 'defaultNatural'],
    mouth: ['smile', 'twinkle'],
    clothing: [
      'blazerAndShirt',
      'blazerAndSweater',
      'collarAndSweater',
      'shirtCrewNeck',
      'shirtVNeck',
    ],
    accessoriesProbability: 0,
    facialHairProbability: 0,
    backgroundColor: ['c5e1f5', 'd3f0dd', 'fbe3c8', 'f6d5dd', 'e0daf3'],
  }).toString()
}
