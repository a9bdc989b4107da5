import { StoreListResponseContent } from '#/models/api/company/store-list-content'
import { endpoint, NoContent } from './endpoint'

/** The company, its stores and its staff. */
export const companyApi = {
  stores: endpoint('company/storelist', NoContent, StoreListResponseContent),
}
