import { split } from '../../base/code-lists'
import type { Paging } from '../../base/paging'
import { paged } from '../../base/paging'
import { now } from '../../base/time'
import { finishTodos } from '../../data/company/todos'
import { followsOf } from '../../data/customers/customer-follows'
import { changeCustomer, customerOf } from '../../data/customers/customers'
import { type Endpoints, photoList, type Session } from '../../endpoint'

export const endpoints: Endpoints<Session> = {
  'customer/contactlist': ({ id, ...paging }: Paging & { id: string }, session) =>
    paged(
      followsOf(customerOf(session, id)).map(follow => ({
        ...follow,
        imglist: photoList(follow.type === 1 ? split(follow.comment) : [], session),
      })),
      paging,
    ),

  'customer/contactsave': (
    request: { customerid: string; type: number; customerstatus?: number; comment: string },
    session,
  ) => {
    const customer = customerOf(session, request.customerid)
    // Without a status in the request the customer keeps the present one, and both status fields
    // of the entry are equal.
    const { type, comment, customerstatus = customer.customerstatus } = request
    // Must come before changeCustomer, or customerstatuspre would already hold the new status.
    followsOf(customer).unshift({
      truename: session.user.truename,
      customerstatus,
      customerstatuspre: customer.customerstatus,
      type,
      comment,
      createtime: now(),
    })
    changeCustomer(customer, { customerstatus }, '', session)
    finishTodos(session, customer.unicode)
    return {}
  },
}
