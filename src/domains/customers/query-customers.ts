import { customerApi } from '#/api/customer-api'
import type { Page } from '#/common/loading/paged-list'
import { basicsUtils } from '#/common/reference/basics-utils'
import { pagesWithLists } from '#/common/reference/with-lists'
import type { ListedCustomer, QueryOptions } from '#/models/api/customer/query-content'
import type { Customer } from '#/models/customers/customer'
import { referenceOf } from '#/models/customers/customer-reference'
import { withCodes } from '#/models/values/codes'

/** Looks up the sources and the tags of customers. */
export const customersPage = pagesWithLists(
  { references: basicsUtils.customerReferences, tags: basicsUtils.customerTags },
  ({ sourceName, tagCodes, ...customer }: ListedCustomer, { references, tags }): Customer => ({
    ...customer,
    reference: referenceOf(references, sourceName),
    tags: withCodes(tags, tagCodes),
  }),
)

/** A page of the company's customers. */
export async function queryCustomers(
  options: QueryOptions,
  show?: (draft: Page<Customer>) => void,
) {
  return customersPage(await customerApi.query(options), show)
}
