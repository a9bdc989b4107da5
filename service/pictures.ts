/** Drawn pictures by path, such as "faces/U1001.svg": the same path always gives the same one. */
export async function picture(path: string) {
  const [kind, name] = path.replace(/\.svg$/, '').split('/')
  if (!kind || !name) return
  const [{ createAvatar }, styles] = await Promise.all([
    import('@dicebear/core'),
    import('@dicebear/collection'),
  ])
  if (kind === 'faces') return createAvatar(styles.micah, { seed: name }).toString()
  if (kind === 'codes') return createAvatar(styles.identicon, { seed: name }).toString()
  if (kind === 'logos') return createAvatar(styles.shapes, { seed: name }).toString()
}
