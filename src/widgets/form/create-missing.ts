import type { ValueController } from '#/base/state/value-controller'
import { choiceNamed } from '#/models/values/choice'

/**
 * Makes what was only typed into a row known to the service. Its code goes into the row at once: a save
 * that fails later must not create anything twice.
 */
export async function createMissing<T extends { readonly code?: string; readonly name?: string }>(
  row: ValueController<T[]>,
  loadKnown: () => Promise<readonly T[]>,
  create: (typed: T) => Promise<{ code?: string }>,
) {
  for (const typed of row.value ?? []) {
    if (typed.code) continue
    // A save that got no answer may have made it, or a colleague.
    const { code } = choiceNamed(await loadKnown(), typed.name ?? '') ?? (await create(typed))
    row.value = row.value?.map(item => (item === typed ? { ...typed, code } : item))
  }
}
