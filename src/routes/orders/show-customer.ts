import { push } from '#/common/navigation/navigator'

/** Opens the customer of a sale order or of a work order. */
export function showCustomer({ customerUnicode: id }: { customerUnicode?: string }) {
  if (id) void push('/orders/customer', { id })
}
