import { customerApi } from '#/api/customer-api'
import { basicsUtils } from '#/common/reference/basics-utils'
import type { QueryOptions } from '#/models/api/customer/query-content'
import type { Customer } from '#/models/customers/customer'
import { referenceOf } from '#/models/customers/customer-reference'
import { withCodes } from '#/models/values/codes'

/** A page of the company's customers, with their sources and tags looked up. */
export async function queryCustomers(options: QueryOptions) {
  const references = await basicsUtils.customerReferences()
  const { list = [], ...answer } = await customerApi.query(options)
  const tags = list.length ? await basicsUtils.customerTags() : []
  return {
    ...answer,
    list: list.map(
      ({ sourceName, tagCodes, ...customer }): Customer => ({
        ...customer,
        reference: referenceOf(references, sourceName),
        tags: withCodes(tags, tagCodes),
      }),
    ),
  }
}
