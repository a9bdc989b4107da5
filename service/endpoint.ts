import type { Company } from './data/company/companies'
import { roles, type User } from './data/company/staff'

/** What every call knows of its sender. */
export type Caller = {
  device: string
  /** The address of the service as the sender sees it, without a "/" at its end. */
  origin: string
  /** Full address of a stored file; none gives none. */
  file: (path: string) => string
}

export type Session = Caller & { user: User; company: Company }

/**
 * Handlers by endpoint path. Each names the keys of the request that it reads; what it gives is
 * the answer's `data`, and a `Refusal` that it throws is the answer's `code` and `msg`.
 */
export type Endpoints<Sender> = Record<
  string,
  (request: never, sender: Sender) => object | number | string
>

export class Refusal extends Error {
  constructor(
    message: string,
    readonly code = 0,
  ) {
    super(message)
  }
}

export function requireAdministrator({ user }: Session) {
  if (user.masterstatus !== roles.administrator) throw new Refusal('仅管理员可以操作')
}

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

export type Paging = { page?: number; limit?: number }

/** One page of a list; without a limit all of it. */
export function paged<T>(rows: T[], { page = 1, limit = rows.length }: Paging = {}) {
  return { total: rows.length, list: rows.slice((page - 1) * limit, page * limit) }
}
