import { mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { dirname } from 'node:path'

export function write(path, content) {
  mkdirSync(dirname(path), { recursive: true })
  writeFileSync(path, content)
}

/** Fails where a newer template no longer has the place, rather than leave an entry out. */
export function edit(path, ...changes) {
  let text = readFileSync(path, 'utf8')
  for (const [place, replacement] of changes) {
    if (text.replace(place, '') === text) throw new Error(`${path} has no ${place}`)
    text = text.replace(place, replacement)
  }
  writeFileSync(path, text)
}
