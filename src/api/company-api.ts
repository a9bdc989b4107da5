import {
  QueryStaffRequestContent,
  QueryStaffResponseContent,
} from '#/models/api/company/query-staff-content'
import { StoreListResponseContent } from '#/models/api/company/store-list-content'
import { endpoint, NoContent } from './endpoint'

/** The company, its stores and its staff. */
export const companyApi = {
  stores: endpoint('company/storelist', NoContent, StoreListResponseContent),
  queryStaff: endpoint('company/adminlist', QueryStaffRequestContent, QueryStaffResponseContent),
}
