import type { ReactNode } from 'react'

/** Around an item of a list that has lines between its rows, in place of cards. */
export function ListRow({ children }: { children: ReactNode }) {
  return <div className="border-line border-b bg-card p-2">{children}</div>
}
