import {
  QueryStaffRequestContent,
  QueryStaffResponseContent,
} from '#/models/api/company/query-staff-content'
import {
  NewStoreRequestContent,
  StoreInfoRequestContent,
  StoreInfoResponseContent,
  UpdateStoreRequestContent,
} from '#/models/api/company/store-content'
import { StoreListResponseContent } from '#/models/api/company/store-list-content'
import { endpoint, NoContent } from './endpoint'

/** The company, its stores and its staff. */
export const companyApi = {
  stores: endpoint('company/storelist', NoContent, StoreListResponseContent),
  storeInfo: endpoint('company/storeinfo', StoreInfoRequestContent, StoreInfoResponseContent),
  newStore: endpoint('company/storeadd', NewStoreRequestContent, NoContent, {
    changes: ['stores'],
  }),
  updateStore: endpoint('company/storeupdateinfo', UpdateStoreRequestContent, NoContent, {
    changes: ['stores'],
  }),
  queryStaff: endpoint('company/adminlist', QueryStaffRequestContent, QueryStaffResponseContent),
}
