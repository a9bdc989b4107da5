import { isDarkColor } from '#/base/colors'

export const darkScheme = '(prefers-color-scheme: dark)'

/** What no web view is told. */
const unknown = '未知'

export function readTheme() {
  return {
    brightness: brightnessOf('--page'),
    primaryColorBrightness: brightnessOf('--card'),
    accentColorBrightness: brightnessOf('--accent'),
  }
}

export function readView() {
  const safeArea = ['left', 'top', 'right', 'bottom'].map(side =>
    pixels(`env(safe-area-inset-${side}, 0px)`),
  )
  const keyboard = pixels('var(--keyboard, 0px)')
  const covered = [0, 0, 0, keyboard]
  return {
    尺寸: `${innerWidth} × ${innerHeight}`,
    主题: holds(darkScheme) ? 'dark' : 'light',
    devicePixelRatio,
    textScaleFactor: pixels('1rem') / 16,
    padding: insets(safeArea.map((inset, side) => Math.max(0, inset - (covered[side] ?? 0)))),
    viewPadding: insets(safeArea),
    viewInsets: insets(covered),
    '24小时制': !new Intl.DateTimeFormat(undefined, { hour: 'numeric' }).resolvedOptions().hour12,
    accessibleNavigation: unknown,
    highContrast: holds('(prefers-contrast: more)'),
    disableAnimations: holds('(prefers-reduced-motion: reduce)'),
    invertColors: holds('(inverted-colors: inverted)'),
    boldText: unknown,
  }
}

const holds = (query: string) => matchMedia(query).matches

const insets = (sides: number[]) => `(${sides.join(', ')})`

const pixels = (length: string) => Number.parseFloat(computed('paddingTop', length))

function brightnessOf(token: string) {
  const channels = computed('color', `var(${token})`).match(/\d+/g) ?? []
  return isDarkColor(channels.map(Number)) ? 'dark' : 'light'
}

/** What the page makes of a value in a style. */
function computed(property: 'color' | 'paddingTop', value: string) {
  const probe = document.body.appendChild(document.createElement('div'))
  probe.style[property] = value
  const result = getComputedStyle(probe)[property]
  probe.remove()
  return result
}
