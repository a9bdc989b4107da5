import { useRef } from 'react'
import { equals } from '#/base/equals'
import { confirm } from '#/widgets/overlays/dialogs'

/**
 * A form that stays filled in looks after an order as it did before, and the service takes each
 * press for a new one. So the same order is asked about; the message says where to find the first.
 */
export function useLastOrder(question: string, message: string) {
  const last = useRef<unknown>(undefined)
  return {
    keep(order: unknown) {
      last.current = order
    },
    allows: async (order: unknown) =>
      !equals(order, last.current) || !!(await confirm(question, { message })),
  }
}
