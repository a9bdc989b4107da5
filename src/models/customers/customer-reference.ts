import { withCode } from '#/models/values/codes'

/** How a customer came to the company. */
export interface CustomerReference {
  readonly code?: string
  readonly name?: string
  /** Given by the service, not by the company. */
  readonly systemCode?: boolean
}

/** A source that the list lacks, since it is new or no longer there, goes by its code. */
export function referenceOf(
  references: readonly CustomerReference[] | undefined,
  code: string | undefined,
) {
  if (!code) return undefined
  return withCode(references, code) ?? { code, name: code }
}
