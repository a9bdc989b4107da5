/*
 * Searches the customer list and sets the urgency of a single customer. A search narrows in
 * stages: the shared filters first, then the status, then the page.
 */
import { customerFilters } from '../data/customer-filters'
import { sources } from '../data/customer-marks'
import { type Customer, customers } from '../data/customers'
import { jobNames, jobs } from '../data/jobs'
import { type Endpoints, find, type Paging, paged, type Session } from '../endpoint'
import { groupBy } from '../group-by'
import { listedPerson, type Query, query } from '../query'
import { now } from '../time'

/**
 * Codes become readable text here: jobs and tags are joined with commas, and the source is looked
 * up by its code. A source that is not found leaves sourcename undefined. Fields from listedPerson
 * come last and win where names clash.
 */
const listed = (customer: Customer, session: Session) => ({
  id: customer.unicode,
  customercode: customer.usercode,
  customername: customer.username,
  employ: jobNames(jobs(session), customer.employ).join(','),
  tagcode: customer.tagcode.join(','),
  remark: customer.remark,
  customerstatus: customer.customerstatus,
  sourcename: sources(session).find(source => source.sourcecode === customer.sourcecode)
    ?.sourcename,
  address: customer.address,
  ...listedPerson(customer),
})

export const endpoints: Endpoints<Session> = {
  'customer/customerlist': (
    request: Query<typeof customerFilters> & Paging & { customerstatus?: number },
    session,
  ) => {
    // Page, limit and status are split off so that query receives only the fields meant for
    // customerFilters.
    const { page, limit, customerstatus: status, ...asked } = request
    const found = query(customers(session), customerFilters, asked)
    const ofStatus = found.filter(row => status === undefined || row.customerstatus === status)
    // Here total counts the rows of the chosen status over all pages. Only the rows of this page
    // are then turned into output.
    const { total, list } = paged(ofStatus, { page, limit })
    return {
      total,
      list: list.map(customer => listed(customer, session)),
      // The counts stand beside each other on the status bar, so the chosen status leaves them alone.
      statuscount: groupBy(found, customer => customer.customerstatus).map(([key, { length }]) => ({
        key,
        doc_count: length,
      })),
    }
  },

  'customer/seturgentstatus': (request: { id: string; urgentstatus: number }, session) => {
    const customer = find(customers(session), customer => customer.unicode === request.id)
    customer.urgentstatus = request.urgentstatus
    // The change counts as an edit, so the update time moves with it.
    customer.updatetime = now()
    return {}
  },
}
