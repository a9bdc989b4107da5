import { midnight } from '../base/time'

type Person = { createtime: number; updatetime: number; log: { createtime: number }[] }

/** Makes the one who was changed last a newcomer, so that no week's statistics start empty. */
export function withOneEnteredToday<T extends Person>(people: T[]) {
  const [latest] = people.toSorted((a, b) => b.updatetime - a.updatetime)
  if (!latest) return people
  latest.updatetime = Math.max(latest.updatetime, midnight())
  for (const entry of [latest, ...latest.log]) entry.createtime = latest.updatetime
  return people
}
