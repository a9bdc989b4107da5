import { useRef } from 'react'
import { equals } from '#/base/equals'
import { confirm } from '#/widgets/overlays/dialogs'

/**
 * A screen that stays filled in looks after an order, a booking or a campaign as it did before, and
 * the service takes each press for a new one. So the same is asked about before it is sent again; the
 * message says where to find the first.
 */
export function useLastSent(question: string, message: string) {
  const last = useRef<unknown>(undefined)
  return {
    keep(sent: unknown) {
      last.current = sent
    },
    allows: async (next: unknown) =>
      !equals(next, last.current) || !!(await confirm(question, { message })),
  }
}
