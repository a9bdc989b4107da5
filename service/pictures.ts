import { createRequire } from 'node:module'

/** Drawn pictures by path, such as "faces/U1001.svg": the same path always gives the same one. */
export async function picture(path: string) {
  const [kind = '', name = ''] = path.replace(/\.svg$/, '').split('/')
  return name ? painters[kind]?.(name) : undefined
}

const painters: Record<string, (name: string) => string | undefined | Promise<string>> = {
  faces: name => drawn('micah', name),
  codes: name => drawn('identicon', name),
  logos: name => drawn('shapes', name),
  icons: icon,
}

async function drawn(style: 'micah' | 'identicon' | 'shapes', seed: string) {
  const [{ createAvatar }, styles] = await Promise.all([
    import('@dicebear/core'),
    import('@dicebear/collection'),
  ])
  return createAvatar<object>(styles[style], { seed }).toString()
}

function icon(name: string) {
  const { icons } = createRequire(import.meta.url)('@iconify-json/fluent-emoji-flat/icons.json')
  const body = icons[name]?.body
  return body && `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 32 32">${body}</svg>`
}
