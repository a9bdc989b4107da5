import { Refusal } from './refusal'

/** Refuses where there is none. */
export function find<T>(rows: T[], matches: (row: T) => boolean, missing = '记录不存在或已被删除') {
  const row = rows.find(matches)
  if (!row) throw new Refusal(missing)
  return row
}

/** The row that is already there, so that nothing typed twice is listed twice. */
export function findOrAdd<T>(rows: T[], matches: (row: T) => boolean, create: () => T) {
  const found = rows.find(matches)
  if (found) return found
  const row = create()
  rows.push(row)
  return row
}

export function remove<T>(rows: T[], matches: (row: T) => boolean) {
  rows.splice(0, rows.length, ...rows.filter(row => !matches(row)))
}

/** Puts a row before its neighbour for `sorttype` 1, else behind it. */
export function moveBeside<T>(rows: T[], row: T, neighbour: T, sorttype: number) {
  rows.splice(rows.indexOf(row), 1)
  rows.splice(rows.indexOf(neighbour) + (sorttype ? 0 : 1), 0, row)
}

/** The rows by what they share, in the order in which it first appears. */
export function groupBy<Row, Key>(rows: Row[], keyOf: (row: Row) => Key) {
  const groups = new Map<Key, Row[]>()
  for (const row of rows) {
    const group = groups.get(keyOf(row))
    if (group) group.push(row)
    else groups.set(keyOf(row), [row])
  }
  return [...groups]
}

export const sum = <Row>(rows: Row[], amountOf: (row: Row) => number) =>
  rows.reduce((total, row) => total + amountOf(row), 0)

/** The counts stand beside each other on a status bar, so ask before the status is filtered. */
export const statusTotal = <Row>(rows: Row[], statusOf: (row: Row) => number) =>
  groupBy(rows, statusOf).map(([key, { length }]) => ({ key, doc_count: length }))
