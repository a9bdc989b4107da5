import cascadeLayers from '@csstools/postcss-cascade-layers'
import postcss, { AtRule, type Declaration, type Root, Rule } from 'postcss'

/** What has no effect there, or would be handed down from parent to child. */
const additions = `
  [inert] { pointer-events: none }
  @layer base { *, ::before, ::after { --translate: 0; --rotate: 0deg; --scale: 1 } }`

/** The same styles for engines without layers, mixed colours, and transforms one by one. */
export async function stylesForOldEngines(css: string) {
  const root = postcss.parse(css + additions)
  mixColors(root)
  sizeControls(root)
  root.walkDecls(/^(translate|rotate|scale)$/, toTransform)
  root.walkDecls(/^overflow/, declaration => {
    if (declaration.value === 'clip') declaration.cloneBefore({ value: 'hidden' })
  })
  root.walkDecls(declaration => {
    declaration.value = declaration.value
      .replace(/(?<=\d)[dsl](v[hw])\b/g, '$1')
      .replace(/([\d.]+)lh\b/g, (_, lines) => `${lines * 1.5}em`)
      .replace(/ in okl(ab|ch)/g, '')
  })
  return (await postcss(cascadeLayers()).process(root, { from: undefined })).css
}

/** Buttons and fields get no size there from the edges at which they stand. */
function sizeControls(root: Root) {
  const base = new AtRule({ name: 'layer', params: 'base', nodes: [] })
  root.walkDecls(/^inset(-inline|-block)?$/, ({ prop, value, parent: rule }) => {
    if (!(rule instanceof Rule) || /:(before|after)\b/.test(rule.selector)) return
    const [edge, ...others] = postcss.list.space(value)
    if (others.length) return
    const size = edge === '0' ? '100%' : `calc(100% - 2 * ${edge})`
    const control = new Rule({ selector: `:is(button, input):where(${rule.selector})` })
    if (prop !== 'inset-block') control.append({ prop: 'width', value: size })
    if (prop !== 'inset-inline') control.append({ prop: 'height', value: size })
    base.append(control)
  })
  root.append(base)
}

/** Each colour token gets a twin that holds its channels, to which an opacity can be added. */
function mixColors(root: Root) {
  root.walkDecls(/^--/, declaration => {
    if (!/^#([\da-f]{3}){1,2}$/i.test(declaration.value)) return
    declaration.cloneBefore({ prop: `${declaration.prop}-rgb`, value: channels(declaration.value) })
  })
  root.walkAtRules('supports', rule => {
    if (rule.params.includes('color-mix')) rule.replaceWith(rule.nodes ?? [])
  })
  root.walkDecls(declaration => {
    declaration.value = declaration.value.replace(
      /color-mix\(in \w+, ?(var\([\w-]+\)|[#\w]+) ?([\d.]+%), ?(?:transparent|var\([\w-]+\))\)/g,
      (_, colour, share) => `rgb(${channels(colour)} / ${share})`,
    )
  })
}

/** Grey stands in for a colour that is only known while the app runs. */
function channels(colour: string): string {
  const grey = '128 128 128'
  if (colour.startsWith('var(')) return `${colour.slice(0, -1)}-rgb, ${grey})`
  if (!colour.startsWith('#')) return grey
  const digits = colour.length === 4 ? colour.replace(/\w/g, '$&$&') : colour
  return [1, 3, 5].map(at => Number.parseInt(digits.slice(at, at + 2), 16)).join(' ')
}

function toTransform(declaration: Declaration) {
  const { prop, parent: rule } = declaration
  if (!(rule instanceof Rule) || declaration.value === 'none') return
  // The build leaves no blank between two variables.
  const value = postcss.list.space(declaration.value.replaceAll(')var(', ') var(')).join(', ')
  if (rule.parent instanceof AtRule && rule.parent.name === 'keyframes') {
    const earlier = rule.nodes.find(node => node.type === 'decl' && node.prop === 'transform')
    const before = earlier?.type === 'decl' ? `${earlier.value} ` : ''
    earlier?.remove()
    declaration.assign({ prop: 'transform', value: `${before}${prop}(${value})` })
    return
  }
  rule.after(`@supports not (translate: 0) { ${rule.selector} {
    --${prop}: ${value};
    transform: translate(var(--translate)) rotate(var(--rotate)) scale(var(--scale));
  } }`)
}
