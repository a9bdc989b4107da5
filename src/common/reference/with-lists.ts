import { nextTask } from '#/base/tasks/next-task'
import type { Page } from '#/common/loading/paged-list'

type Loads = Record<string, () => Promise<readonly unknown[]>>
/** Those that are here. */
export type Lists<L extends Loads> = { [Name in keyof L]?: Awaited<ReturnType<L[Name]>> }

/**
 * Makes an answer from reference lists, which name what a record knows by its codes:
 *
 *     return withLists({ jobs: jobUtils.periodJobs }, ({ jobs }) => …withCodes(jobs, codes)…, show)
 *
 * Where some are still on their way, `show` gets it first from those that are here.
 */
export async function withLists<L extends Loads, T>(
  loads: L,
  make: (lists: Lists<L>) => T,
  show?: (draft: T) => void,
): Promise<T> {
  const lists: Lists<L> = {}
  let isComplete = false

  /** One after the other: a tap must not stand behind all of them. */
  async function load() {
    for (const name in loads) {
      lists[name] = (await loads[name]?.()) as Lists<L>[typeof name]
    }
    isComplete = true
  }

  const loading = load()
  if (show) {
    await Promise.race([loading.catch(() => {}), nextTask()])
    if (!isComplete) show(make({ ...lists }))
  }
  await loading
  return make(lists)
}

/** The same for the rows of a `PagedList`. A page without any asks for no list. */
export const pagesWithLists =
  <L extends Loads, Row, Named>(loads: L, make: (row: Row, lists: Lists<L>) => Named) =>
  async (
    { total, list = [] }: Page<Row>,
    show?: (draft: Page<Named>) => void,
  ): Promise<Page<Named>> => {
    if (!list.length) return { total }
    return withLists(loads, lists => ({ total, list: list.map(row => make(row, lists)) }), show)
  }
