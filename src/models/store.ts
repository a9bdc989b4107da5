/** A store of the company. Two with the same `id` are the same store. */
export interface Store {
  id?: number
  name?: string
  address?: string
  type?: 'main' | 'branch'
  userCount?: number
}
