import type { ValueController } from '#/base/state/value-controller'

/**
 * Makes what was only typed into a row known to the service; `create` gives its code. That goes into
 * the row at once: a save that fails later must not create anything twice.
 */
export async function createMissing<T extends { readonly code?: string }>(
  row: ValueController<T[]>,
  create: (typed: T) => Promise<string | undefined>,
) {
  for (const typed of row.value ?? []) {
    if (typed.code) continue
    const code = await create(typed)
    row.value = row.value?.map(item => (item === typed ? { ...typed, code } : item))
  }
}
