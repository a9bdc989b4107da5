/** A store of the company. Two with the same `id` are the same store. */
export interface Store {
  readonly id: number
  readonly name?: string
  readonly address?: string
  /** Else it is a branch. */
  readonly isMain?: boolean
  readonly userCount?: number
}
