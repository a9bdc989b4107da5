import { describe, expect, it } from 'vitest'
import { changes } from '#/api/client/changes'
import { currentUrgency, urgency } from '#/api/client/urgency'
import { PagedList } from './paged-list'

interface Row {
  id: string
  status?: string
}

const rowsFrom = (first: number, count: number): Row[] =>
  Array.from({ length: count }, (_, index) => ({ id: `Y${first + index}` }))

const settled = () => new Promise(setImmediate)

/** A list, and the calls that it has made, which are answered by hand. */
function setUp() {
  const calls: {
    page: number
    query: string
    succeed: (answer: { total?: number; list: Row[] }) => void
    fail: (error: Error) => void
    show: (draft: { list: Row[] }) => void
  }[] = []
  const list = new PagedList<Row, string>({
    load: ({ page, query }, show) =>
      new Promise((succeed, fail) => {
        calls.push({ page, query, succeed, fail, show })
      }),
    keyOf: ({ id }) => id,
    query: '',
    on: ['orders'],
  })
  return { list, calls }
}

/** Loads a list in a random order of answers and failures while rows come and go at the service. */
async function runSchedule(seed: number) {
  let state = seed * 7919
  const choose = (below: number) => {
    state = (Math.imul(state, 1103515245) + 12345) & 0x7fffffff
    return Math.floor((state / 0x80000000) * below)
  }
  const { list, calls } = setUp()
  const service = rowsFrom(0, choose(60))
  let lastId = service.length
  const answered = new Set<unknown>()
  /** What was there at the last refresh. Later rows may lie above those that are shown already. */
  let due = service.slice(0, 0)

  async function answer() {
    const call = calls.filter(call => !answered.has(call)).at(choose(3) ? -1 : 0)
    if (!call) return
    answered.add(call)
    if (choose(6) === 0) call.fail(new Error())
    else {
      const isFirst = list.state.busy !== 'loadingMore' || !list.state.rows.length
      if (call === calls.at(-1) && call.page === 1 && isFirst) due = [...service]
      const rows = service.slice(call.page * 10 - 10, call.page * 10)
      call.succeed({ total: service.length, list: rows })
    }
    await settled()
  }

  // Nothing tells that as many rows have come as have gone, so that does not happen here.
  let removedHere = 0
  const totals = new Set([service.length])

  function changeService() {
    const by = choose(7) - 3
    const total = service.length + by + removedHere
    if (service.length + by < 0 || totals.has(total)) return
    totals.add(total)
    for (let row = 0; row < Math.abs(by); row++) {
      const place = choose(service.length)
      if (by < 0) service.splice(place, 1)
      else service.splice(place, 0, { id: `Y${++lastId}` })
    }
  }

  function removeHere() {
    const row = list.state.rows[choose(list.state.rows.length)]
    if (!row || !service.includes(row)) return
    service.splice(service.indexOf(row), 1)
    removedHere++
    list.changeRow(row.id, () => undefined)
  }

  for (let step = 0; step < 50; step++) {
    const action = choose(12)
    if (action === 0) void list.refresh()
    else if (action === 1) removeHere()
    else if (action < 4) changeService()
    else if (action < 7) void list.loadMore()
    else await answer()
  }
  while (list.state.busy || list.state.end !== 'nothing') {
    void list.loadMore()
    await answer()
  }
  const { rows } = list.state
  return {
    lost: service.filter(row => due.includes(row) && !rows.includes(row)),
    doubled: rows.filter((row, place) => rows.indexOf(row) !== place),
  }
}

it('loses and doubles no row, whatever comes, goes and fails between the pages', async () => {
  for (let seed = 1; seed <= 3000; seed++) {
    expect(await runSchedule(seed), `schedule ${seed}`).toEqual({ lost: [], doubled: [] })
  }
})

describe('a refresh', () => {
  it('wins over what was asked for before it, answers and failures alike', async () => {
    const { list, calls } = setUp()
    void list.refresh('王')
    void list.refresh('王秀')
    void list.refresh('王秀英')
    calls[1]?.fail(new Error())
    calls[2]?.succeed({ list: rowsFrom(3, 1) })
    calls[0]?.succeed({ list: rowsFrom(0, 10) })
    await settled()
    expect(list.state).toMatchObject({ rows: rowsFrom(3, 1), busy: undefined, end: 'nothing' })
  })

  it.each([
    { query: '', rows: rowsFrom(0, 10), end: 'more' },
    { query: '王', rows: [], end: 'failure' },
  ])('that fails keeps only rows of the same query: "$query"', async ({ query, rows, end }) => {
    const { list, calls } = setUp()
    void list.loadMore()
    calls[0]?.succeed({ list: rowsFrom(0, 10) })
    await settled()
    void list.refresh('李')
    calls[1]?.show({ list: rowsFrom(20, 1) })
    void list.refresh(query)
    calls[2]?.fail(new Error())
    await settled()
    expect(list.state).toMatchObject({ rows, end })
  })
})

it('is as new as the first page that came, and stays stale without one', async () => {
  const { list, calls } = setUp()
  const seen: boolean[] = []
  const see = () => seen.push(list.freshness.isStale)
  changes.announce('orders')
  see()
  void list.loadMore()
  see()
  calls[0]?.succeed({ list: rowsFrom(0, 10) })
  await settled()
  changes.announce('orders')
  void list.follow()
  see()
  calls[1]?.fail(new Error())
  await settled()
  see()
  expect(seen).toEqual([true, false, false, true])
})

it.each(['follow', 'refresh'] as const)(
  'drops what a lost answer may have changed with a %s, and can be asked for it at any time',
  async ask => {
    const { list, calls } = setUp()
    void list.loadMore()
    calls[0]?.succeed({ list: rowsFrom(0, 10) })
    await settled()
    changes.discard('orders')
    void list[ask]()
    expect(list.state).toMatchObject({ rows: [], end: 'more' })
    calls[1]?.fail(new Error())
    await settled()
    expect(list.state).toMatchObject({ rows: [], end: 'failure' })
    void list.follow()
    void list.loadMore()
    calls[3]?.succeed({ list: rowsFrom(0, 11) })
    await settled()
    expect(list.state).toMatchObject({ rows: rowsFrom(0, 11), end: 'more' })
  },
)

it('asks for the same page and query again after a failed one', async () => {
  const { list, calls } = setUp()
  void list.refresh('王')
  calls[0]?.succeed({ list: rowsFrom(0, 10) })
  await settled()
  void list.loadMore()
  calls[1]?.fail(new Error())
  await settled()
  expect(list.state).toMatchObject({ rows: rowsFrom(0, 10), end: 'failure' })
  void list.loadMore()
  expect(calls[2]).toMatchObject({ page: 2, query: '王' })
})

it.each([
  {
    service: 'gives its last page again',
    total: () => 20,
    pageOf: (page: number) => Math.min(page, 2),
  },
  {
    service: 'counts only the page',
    total: (list: Row[]) => list.length,
    pageOf: (page: number) => page,
  },
])('comes to an end when the service $service', async ({ total, pageOf }) => {
  const all = rowsFrom(0, 20)
  let calls = 0
  const list = new PagedList<Row>({
    async load({ page }) {
      if (++calls > 6) throw new Error('It never ends')
      const list = all.slice(pageOf(page) * 10 - 10, pageOf(page) * 10)
      return { total: total(list), list }
    },
    keyOf: ({ id }) => id,
  })
  while (list.state.end === 'more') await list.loadMore()
  expect(list.state).toMatchObject({ rows: all, end: 'nothing' })
})

it('reloads the rows down to those in sight, and goes on behind them', async () => {
  const service = rowsFrom(0, 45)
  const list = new PagedList<Row>({
    load: async ({ page }) => ({
      total: service.length,
      list: service.slice((page - 1) * 10, page * 10),
    }),
    keyOf: ({ id }) => id,
  })
  for (let page = 0; page < 4; page++) await list.loadMore()
  service.splice(3, 1)
  service[15] = { id: 'Y16', status: '上户中' }
  list.lastShown = 22
  await list.follow()
  expect(list.state.rows).toEqual(service.slice(0, 30))
  while (list.state.end === 'more') await list.loadMore()
  expect(list.state.rows).toEqual(service)
})

it('passes over what was typed while the service was busy, though not with names', async () => {
  const { list, calls } = setUp()
  const type = async (text: string) => {
    void list.search(text)
    await settled()
  }
  for (const text of ['1', '13', '138']) await type(text)
  calls[0]?.fail(new Error())
  await settled()
  calls[1]?.show({ list: rowsFrom(0, 1) })
  await type('1380')
  expect(calls.map(({ query }) => query)).toEqual(['1', '138', '1380'])
})

it('lets other requests go before each page that it asks for again out of sight', async () => {
  const asked: number[] = []
  const list = new PagedList<Row>({
    load: async ({ page }) => {
      asked.push(currentUrgency()())
      return { list: rowsFrom(10 * (page - 1), 10) }
    },
    keyOf: ({ id }) => id,
  })
  list.freshness.isInSight = false
  list.lastShown = 15
  await list.follow()
  expect(asked).toEqual([urgency.outOfSight, urgency.outOfSight])
})

it('shows rows while the rest of them is looked up, keeps them if that fails, and asks again', async () => {
  const { list, calls } = setUp()
  void list.loadMore()
  calls[0]?.show({ list: rowsFrom(0, 10) })
  expect([list.state.rows.length, list.state.busy]).toEqual([10, 'loadingMore'])
  calls[0]?.fail(new Error())
  await settled()
  expect([list.state.rows.length, list.state.end, list.freshness.isStale]).toEqual([
    10,
    'more',
    true,
  ])

  void list.loadMore()
  calls[1]?.show({ list: rowsFrom(10, 5) })
  expect(list.state.rows).toEqual(rowsFrom(0, 15))
  calls[1]?.succeed({ list: rowsFrom(10, 5) })
  await settled()
  expect(list.state).toMatchObject({ rows: rowsFrom(0, 15), end: 'nothing' })

  void list.follow()
  calls[2]?.show({ list: rowsFrom(20, 5) })
  calls[2]?.fail(new Error())
  await settled()
  expect(list.state.rows).toEqual(rowsFrom(20, 5))
  expect(list.freshness.isStale).toBe(true)
})
