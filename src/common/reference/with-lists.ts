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
 * Where one is still on its way, `show` gets the answer first from those that are here. One that fails
 * costs only its own names: `show` gets the others, and the call fails at the end.
 */
export async function withLists<L extends Loads, T>(
  loads: L,
  make: (lists: Lists<L>) => T,
  show?: (draft: T) => void,
): Promise<T> {
  const lists: Lists<L> = {}
  const failures: unknown[] = []

  async function load(name: keyof L) {
    try {
      lists[name] = (await loads[name]?.()) as Lists<L>[typeof name]
    } catch (error) {
      failures.push(error)
    }
  }

  // One after the other: a tap must not stand behind all of them.
  for (const name in loads) {
    const loading = load(name)
    const isLate = await Promise.race([loading, nextTask().then(() => true)])
    if (isLate) show?.(make(lists))
    await loading
  }

  const answer = make(lists)
  if (!failures.length) return answer
  show?.(answer)
  throw failures[0]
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
