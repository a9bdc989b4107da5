type Rgb = readonly number[]

/** Text of these luminances has a contrast of 4.5 on the page, on cards and on their tints. */
const lightestOnLight = 0.145
const darkestOnDark = 0.27

/**
 * A "#rrggbb" as the colour of a text: as much darker on light, and lighter on dark, as it takes to
 * be read. Colour tokens are readable as they are.
 */
export function readable(color: string) {
  if (!/^#[\da-f]{6}$/i.test(color)) return color
  const rgb = channelsOf(color)
  const onLight = shade(rgb, 0, luminance => luminance <= lightestOnLight)
  const onDark = shade(rgb, 255, luminance => luminance >= darkestOnDark)
  // Old web views know neither `color-mix` nor `light-dark`.
  const channels = onLight.map(
    (light, at) => `calc(${light} + var(--is-dark) * ${(onDark[at] ?? light) - light})`,
  )
  return `rgb(${channels.join(' ')})`
}

/** A "#rrggbb" of which only a share is seen, such as "14%". */
export const translucent = (color: string, share: string) =>
  `rgb(${channelsOf(color).join(' ')} / ${share})`

/** Whether white text stands out more than black on a colour with these channels. */
export const isDarkColor = (rgb: Rgb) => luminanceOf(rgb) < 0.18

/** A "#rrggbb" in the middle of its lighter and darker shades. */
export function shadesOf(color: string) {
  return [0.8, 0.55, 0.3, 0, -0.2, -0.4, -0.6].map(part => {
    const channels = mix(channelsOf(color), part > 0 ? 255 : 0, Math.abs(part))
    return `#${channels.map(channel => channel.toString(16).padStart(2, '0')).join('')}`
  })
}

const mix = (rgb: Rgb, towards: number, part: number) =>
  rgb.map(channel => Math.round(channel + (towards - channel) * part))

export const channelsOf = (color: string) =>
  [1, 3, 5].map(at => Number.parseInt(color.slice(at, at + 2), 16))

/** The first colour on the way to black (0) or white (255) that will do. */
function shade(rgb: Rgb, towards: number, willDo: (luminance: number) => boolean): Rgb {
  for (let part = 0; ; part += 0.02) {
    const mixed = mix(rgb, towards, part)
    if (willDo(luminanceOf(mixed))) return mixed
  }
}

function luminanceOf(rgb: Rgb) {
  const [red = 0, green = 0, blue = 0] = rgb.map(
    channel => ((channel / 255 + 0.055) / 1.055) ** 2.4,
  )
  return 0.2126 * red + 0.7152 * green + 0.0722 * blue
}
