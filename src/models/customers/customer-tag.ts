/** Marks customers. One that was only typed in so far has no code. */
export interface CustomerTag {
  readonly code?: string
  readonly name?: string
  /** Given by the service, not by the company. */
  readonly systemCode?: boolean
}

const reds = [
  '#b71c1c',
  '#c62828',
  '#d32f2f',
  '#e53935',
  '#f44336',
  '#ef5350',
  '#e57373',
  '#ef9a9a',
  '#ffcdd2',
  '#ffebee',
]

/** The service's own tags have a red each, by the last digit of their code. */
export function customerTagColor({ code, systemCode }: CustomerTag) {
  return systemCode ? reds[Number(code?.at(-1))] : undefined
}
