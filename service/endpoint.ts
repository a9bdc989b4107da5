import type { Company } from './data/company/companies'
import type { User } from './data/company/staff'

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

/** Stored photos as answers list them: the stand-in makes no smaller copies. */
export const photoList = (paths: string[], { file }: Caller) =>
  paths.map(file).map(url => ({ url, thumburl: url }))

/** Names an auntie or a contract. */
export type ByCode = { unicode: string }
