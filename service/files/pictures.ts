/*
 * Turns a path into a type and a body. Two videos are read from disk; for the rest the path splits
 * into a kind, which picks the painter, a name, which the painter draws, and an ending, which
 * decides between the SVG text itself and a PNG rendered from it. Painters know nothing of the
 * format. A path that does not fit, an unknown kind or a painter without a result gives undefined,
 * and the caller decides what to answer.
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
  // The path goes on to readFile, so these two are compared in full instead of by a pattern.
  if (path === 'videos/cleaning.mp4' || path === 'videos/lesson.mp4') {
    return { type: 'video/mp4', body: await readFile(new URL(`./${path}`, import.meta.url)) }
  }
  // Without a match kind is empty, no painter is found and the result is undefined. A name may
  // hold letters, digits, underscores and hyphens, but neither dots nor slashes.
  const [, kind = '', name = '', format] = /^(\w+)\/([\w-]+)\.(svg|png)$/.exec(path) ?? []
  const drawing = await painters[kind]?.(name)
  if (!drawing) return undefined
  if (format === 'svg') return { type: 'image/svg+xml', body: drawing }
  // The height follows from the width: a square portrait becomes 240 by 240. System fonts stay
  // out, so the result does not depend on those of the machine, and a drawing with letters is
  // better asked for as SVG.
  const options = {
    fitTo: { mode: 'width', value: 240 },
    font: { loadSystemFonts: false },
  } as const
  return { type: 'image/png', body: new Resvg(drawing, options).render().asPng() }
}

/**
 * The kinds that a path can name, those of artwork among them. Most painters answer at once and
 * the QR code comes as a promise, which is why picture awaits them all.
 */
const painters: Record<string, (name: string) => string | undefined | Promise<string>> = {
  ...artwork,
  female: name => portrait(name, 'bob bun curly curvy longButNotTooLong straight01 straight02'),
  male: name => portrait(name, 'shortCurly shortFlat shortRound shortWaved theCaesar'),
  codes: name => qrcode.toString(name, { type: 'svg', width: 300 }),
  // Without the check a missing icon would become an empty drawing, since svg falls back to an
  // empty body, and picture would not see that there is none.
  icons: name => icon(name) && svg(icon(name)),
  // The icon takes the middle 21 of 32 units, from 5.5 to 26.5.
  jobs: name => tile(name, '#e6f3ef'),
  // The hue comes from the length of the name: "broom" has 5 letters and gets 235. Names of the
  // same length share a colour.
  photos: name =>
    svg(
      `<rect width="32" height="32" fill="hsl(${name.length * 47} 55% 90%)"/><rect y="23" width="32" height="9" fill="#ecd9bf"/><g transform="translate(5 5) scale(.69)">${icon(name)}</g>`,
    ),
  // Any name other than "red" gives the blue one.
  diplomas: name => diploma(name === 'red' ? '#a61e2d' : '#1c4f8f'),
  // The icon is 24 units wide here and its middle lies at 24, 29, the centre of the white disc.
  checkups: name =>
    `<svg xmlns="http://www.w3.org/2000/svg" width="400" height="600" viewBox="0 0 48 72"><rect width="48" height="72" fill="#d3f0e6"/><circle cx="24" cy="29" r="18" fill="#fff"/><g transform="translate(12 17) scale(.75)">${icon(name)}</g><text x="24" y="61" font-size="7" font-weight="bold" text-anchor="middle" fill="#08765d">健康体检</text></svg>`,
  logos: name => tile(name, '#ffe8cc'),
}

const svg = (body = '') =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="192" height="192" viewBox="0 0 32 32">${body}</svg>`

/** An icon with room around it: it can be cut round, and seen on a dark page. */
const tile = (name: string, ground: string) =>
  svg(
    `<rect width="32" height="32" fill="${ground}"/><g transform="translate(5.5 5.5) scale(.656)">${icon(name)}</g>`,
  )

const diploma = (colour: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="600" height="400" viewBox="0 0 150 100" text-anchor="middle"><rect width="150" height="100" fill="${colour}"/><rect x="5" y="5" width="140" height="90" fill="#fffaf0" stroke="#d9b45b" stroke-width="2"/><text x="75" y="28" font-size="13" font-weight="bold" fill="${colour}">职业技能证书</text><rect x="18" y="40" width="28" height="38" fill="#e6dfcf"/><path d="M56 46h74M56 58h74M56 70h40" stroke="#cfc6b0" stroke-width="2"/><circle cx="119" cy="76" r="12" fill="none" stroke="#d6336c"/><text x="119" y="79" font-size="8" fill="#d6336c">样证</text></svg>`

/**
 * The seed picks one value from each list, so a name keeps its face as long as the lists stay as
 * they are. The hair comes as one text with spaces; the cast is there because split gives plain
 * strings where the library wants its own names.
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
