/*
 * Draws posters, covers, invitations, advertisements and wordless scenes as SVG text, each from an
 * id or a name. A painter finds its record, takes the palette and the icons from it and hands
 * pieces of markup to sheet, which wraps them in a root element with a coloured ground. The pieces
 * are painted in the order of the list, so a later one covers an earlier one. An id or name that
 * leads to no record or palette gives undefined instead of a drawing.
 */
import { courses } from '../data/promotion/courses'
import { bills } from '../data/promotion/microsite'
import { posters } from '../data/promotion/posters'
import { icon } from './icons'

/** The ground from top to bottom, what is written on it, and what stands out. */
const palettes = {
  red: ['#a8161c', '#e0452f', '#ffe9b0', '#ffd166'],
  night: ['#14204a', '#34488f', '#fff0c2', '#ffd166'],
  green: ['#d5f2e3', '#8fd6b6', '#0a5a46', '#ffffff'],
  blue: ['#dcefff', '#97c9f5', '#124a85', '#ffffff'],
  pink: ['#ffe9ec', '#f9b4c1', '#96254a', '#ffffff'],
  gold: ['#fff3d6', '#ffc978', '#8a3c08', '#ffffff'],
} as const

export type Palette = keyof typeof palettes

const isPalette = (name: string): name is Palette => name in palettes

/** Drawings by the name of their file. They stay SVG: their letters come from the phone's fonts. */
export const artwork: Record<string, (name: string) => string | undefined> = {
  // The id is compared as text, since it comes out of a path: a poster with the id 7 is found by
  // "7" but not by "07".
  posters(id) {
    const poster = posters.find(poster => `${poster.id}` === id)
    if (!poster) return undefined
    const { palette, heading, slogan, icons, points } = poster
    const [, , ink] = palettes[palette]
    // The width one character may take. A heading of 8 gets 117.5 and a size of 110.45; with the
    // letter spacing of a twentieth it fills about 928 of the 940. One of 4 would get 220.9 and is
    // held at 200.
    const line = 940 / heading.length
    return sheet(1080, 1920, palette, [
      `<rect x="40" y="40" width="1000" height="1800" rx="36" fill="none" stroke="${ink}" stroke-opacity=".35" stroke-width="3"/>`,
      words(heading, 540, 370, Math.min(200, line * 0.94), ink, headline),
      `<path d="M330 462h160m100 0h160M540 446l16 16-16 16-16-16z" stroke="${ink}" stroke-width="3" fill="${ink}"/>`,
      words(slogan, 540, 570, 56, ink),
      stage(540, 1010, 330, palette, icons),
      ...points.map((point, place) => {
        // Centres the row on 540 whatever the number of points: three lie at 228, 540 and 852, two
        // at 384 and 696. The pills are 284 wide, which leaves a gap of 28; a fourth would push
        // the outer ones over the edge of the sheet.
        const x = 540 + (place - (points.length - 1) / 2) * 312
        return `<rect x="${x - 142}" y="1440" width="284" height="92" rx="46" fill="${ink}"/>${words(point, x, 1502, 44, palettes[palette][0], 'font-weight="700"')}`
      }),
      // Where the sender's code, name and store come to lie.
      '<path d="M0 1630q540 70 1080 0v290H0z" fill="#fff"/>',
    ])
  },

  /** A poster without its blank foot. */
  previews: id =>
    artwork
      .posters?.(id)
      ?.replace(/width=.*viewBox="[^"]*"/, 'width="280" height="400" viewBox="0 70 1080 1543"'),

  // The title shrinks once it has more than 10 characters: 460 / 20 gives a size of 23.
  covers: id =>
    ofCourse(id, ({ palette, icons, title }) =>
      sheet(640, 360, palette, [
        stage(320, 140, 100, palette, icons),
        words(title, 320, 312, Math.min(46, 460 / title.length), palettes[palette][2], headline),
      ]),
    ),

  /** With room for the sender above and below. */
  invitations: id =>
    ofCourse(id, ({ palette, icons, title, subtitle }) =>
      sheet(750, 1334, palette, [
        words(title, 375, 250, Math.min(96, 640 / title.length), palettes[palette][2], headline),
        words(subtitle, 375, 335, 38, palettes[palette][2]),
        stage(375, 650, 220, palette, icons),
        '<path d="M0 920q375 50 750 0v414H0z" fill="#fff"/>',
        words('长按识别，在线学习', 375, 1305, 30, '#777'),
      ]),
    ),

  /** A wide advertisement: words on the left, pictures on the right. */
  bills(name) {
    // Looked up by key rather than by id, so the name in the path has to be the key itself.
    const bill = bills[name]
    if (!bill) return undefined
    const { palette, heading, slogan, icons } = bill
    const [, , ink] = palettes[palette]
    // The words are centred on 250 and the disc on 650. A heading of 5 characters gets a size of
    // 78, and one of up to 4 stays at 88.
    return sheet(852, 400, palette, [
      words(heading, 250, 195, Math.min(88, 390 / heading.length), ink, headline),
      `<path d="M190 232h120" stroke="${ink}" stroke-width="3"/>`,
      words(slogan, 250, 290, 30, ink),
      stage(650, 200, 130, palette, icons),
    ])
  },

  /** A picture without words, such as "green-broom". */
  scenes(name) {
    // Only the first hyphen parts palette and icon. The rest is joined again, so
    // "green-video-camera" draws "video-camera" on green.
    const [palette = '', ...hero] = name.split('-')
    if (!isPalette(palette)) return undefined
    return sheet(640, 360, palette, [stage(320, 180, 135, palette, [hero.join('-')])])
  },
}

/**
 * Finds the course by its id as text and draws it; without such a course draw is not called and
 * the result is undefined.
 */
function ofCourse(id: string, draw: (course: (typeof courses)[number]) => string) {
  const course = courses.find(course => `${course.id}` === id)
  return course && draw(course)
}

/**
 * The ground takes the first two colours of the palette. Centred text and the plain font are set
 * on the root, and the parts inherit them.
 */
function sheet(width: number, height: number, palette: Palette, parts: string[]) {
  const [top, bottom] = palettes[palette]
  // The previews replace everything from the first "width=" to the end of the viewBox, so width
  // has to stay ahead of viewBox, with both on one line.
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" text-anchor="middle" font-family="PingFang SC, Noto Sans CJK SC, Microsoft YaHei, sans-serif">
    <linearGradient id="ground" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>
    <rect width="${width}" height="${height}" fill="url(#ground)"/>
    <g fill="#fff" opacity=".1"><circle cx="96%" cy="6%" r="22%"/><circle cx="2%" cy="74%" r="16%"/></g>
    ${parts.join('')}</svg>`
}

/**
 * Goes into words as its style and overrules the font of the sheet. It may stand below the
 * painters because they read it only when called, after the module has loaded.
 */
const headline = 'font-family="Songti SC, Noto Serif CJK SC, SimSun, serif" font-weight="900"'

/**
 * The middle of the text lies at x and its baseline at y, so a larger size grows upwards and to
 * both sides. The spacing follows the size: 200 gives 10.
 */
const words = (text: string, x: number, y: number, size: number, colour: string, style = '') =>
  `<text x="${x}" y="${y}" font-size="${size}" letter-spacing="${size / 20}" fill="${colour}" ${style}>${text}</text>`

/** The first picture large on a disc, up to two more at its sides, and some sparkles. */
function stage(
  x: number,
  y: number,
  radius: number,
  palette: Palette,
  [hero, left, right]: string[],
) {
  const glow = palettes[palette][3]
  // An icon is 32 units wide, so a size of 124 scales it by 3.875, and moving it back by half the
  // size puts its middle on the point. A place without a name stays empty, which lets a scene show
  // one icon alone.
  const place = (name: string | undefined, x: number, y: number, size: number) =>
    name
      ? `<g transform="translate(${x - size / 2} ${y - size / 2}) scale(${size / 32})">${icon(name)}</g>`
      : ''
  // A star with four points that reaches 1 from its middle, so size is its reach.
  const sparkle = (x: number, y: number, size: number) =>
    `<path transform="translate(${x} ${y}) scale(${size})" d="M0-1Q0 0 1 0 0 0 0 1 0 0-1 0 0 0 0-1" fill="${glow}"/>`
  // Everything inside is laid out as if the radius were 100. A poster with a radius of 330 scales
  // it by 3.3, and its halo of 108 reaches 356.4, so callers have to leave room beyond the radius.
  return `<g transform="translate(${x} ${y}) scale(${radius / 100})">
    <circle r="108" fill="${glow}" opacity=".22"/><circle r="92" fill="#fffaf0" opacity=".94"/>
    ${place(hero, 0, 0, 124)}${place(left, -100, 62, 62)}${place(right, 102, -58, 56)}
    ${sparkle(-116, -66, 13)}${sparkle(-92, -94, 7)}${sparkle(118, 66, 11)}</g>`
}
