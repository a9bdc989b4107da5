import {
  GetMicrositeAdv2ResponseContent,
  MicrositeAdvListResponseContent,
  SaveMicrositeAdv2RequestContent,
  SaveMicrositeAdvRequestContent,
} from '#/models/api/advertisement/microsite-adv-content'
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
import { EntryIdContent, SortRequestContent } from '#/models/api/microsite/entry-content'
import { WXShare } from '#/models/company/wx-share'
import { endpoint, NoContent } from './client/endpoint'

/** The company, its stores, its staff, and what its micro-site advertises. */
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

  getMicroSiteAdvList: endpoint(
    'advertisement/getMicroSiteAdvList',
    NoContent,
    MicrositeAdvListResponseContent,
  ),
  saveMicroSiteAdv: endpoint(
    'advertisement/saveMicroSiteAdv',
    SaveMicrositeAdvRequestContent,
    EntryIdContent,
  ),
  deleteMicroSiteAdv: endpoint('advertisement/deleteMicroSiteAdv', EntryIdContent, NoContent),
  sortMicroSiteAdv: endpoint('advertisement/sortMicroSiteAdv', SortRequestContent, NoContent),
  getMicroSiteAdv2: endpoint(
    'advertisement/getMicroSiteAdv2',
    NoContent,
    GetMicrositeAdv2ResponseContent,
  ),
  saveMicroSiteAdv2: endpoint(
    'advertisement/saveMicroSiteAdv2',
    SaveMicrositeAdv2RequestContent,
    NoContent,
  ),
}
