import { ConfigsContent } from '#/models/api/company/configs-content'
import {
  QueryStaffRequestContent,
  QueryStaffResponseContent,
} from '#/models/api/company/query-staff-content'
import {
  NewStaffRequestContent,
  StaffInfoRequestContent,
  StaffInfoResponseContent,
  UpdateStaffRequestContent,
} from '#/models/api/company/staff-content'
import {
  NewStoreRequestContent,
  StoreInfoRequestContent,
  StoreInfoResponseContent,
  UpdateStoreRequestContent,
} from '#/models/api/company/store-content'
import { StoreListResponseContent } from '#/models/api/company/store-list-content'
import { WXShare } from '#/models/wx-share'
import { endpoint, NoContent } from './endpoint'

/** The company, its stores and its staff. */
export const companyApi = {
  configs: endpoint('company/configinfo', NoContent, ConfigsContent),
  updateConfigs: endpoint('company/configsave', ConfigsContent, NoContent, {
    changes: ['configs'],
  }),
  updateWXShareConfigs: endpoint('company/wxsharesave', WXShare, NoContent),
  stores: endpoint('company/storelist', NoContent, StoreListResponseContent),
  storeInfo: endpoint('company/storeinfo', StoreInfoRequestContent, StoreInfoResponseContent),
  newStore: endpoint('company/storeadd', NewStoreRequestContent, NoContent, {
    changes: ['stores'],
  }),
  updateStore: endpoint('company/storeupdateinfo', UpdateStoreRequestContent, NoContent, {
    // An order names the store where it was bought.
    changes: ['stores', 'orders'],
  }),
  queryStaff: endpoint('company/adminlist', QueryStaffRequestContent, QueryStaffResponseContent),
  staffInfo: endpoint('company/admininfo', StaffInfoRequestContent, StaffInfoResponseContent),
  newStaff: endpoint('company/adminadd', NewStaffRequestContent, NoContent, { changes: ['staff'] }),
  updateStaff: endpoint('company/adminupdateinfo', UpdateStaffRequestContent, NoContent, {
    changes: ['staff'],
  }),
}
