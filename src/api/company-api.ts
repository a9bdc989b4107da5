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
import { NoContent, question, save, setting } from './client/endpoint'

/** The company, its stores, its staff, and what its micro-site advertises. */
export const companyApi = {
  configs: question('company/configinfo', NoContent, ConfigsContent),
  updateConfigs: save('company/configsave', ConfigsContent, NoContent, ['configs']),
  updateWXShareConfigs: save('company/wxsharesave', WXShare, NoContent, ['configs']),
  stores: question('company/storelist', NoContent, StoreListResponseContent),
  storeInfo: question('company/storeinfo', StoreInfoRequestContent, StoreInfoResponseContent),
  newStore: save('company/storeadd', NewStoreRequestContent, NoContent, ['stores']),
  updateStore: save('company/storeupdateinfo', UpdateStoreRequestContent, NoContent, [
    'stores',
    // An order names the store where it was bought.
    'orders',
  ]),
  queryStaff: question('company/adminlist', QueryStaffRequestContent, QueryStaffResponseContent),
  staffInfo: question('company/admininfo', StaffInfoRequestContent, StaffInfoResponseContent),
  newStaff: save('company/adminadd', NewStaffRequestContent, NoContent, ['staff']),
  updateStaff: save('company/adminupdateinfo', UpdateStaffRequestContent, NoContent, ['staff']),

  getMicroSiteAdvList: question(
    'advertisement/getMicroSiteAdvList',
    NoContent,
    MicrositeAdvListResponseContent,
  ),
  saveMicroSiteAdv: save(
    'advertisement/saveMicroSiteAdv',
    SaveMicrositeAdvRequestContent,
    EntryIdContent,
    ['microsite'],
  ),
  deleteMicroSiteAdv: save('advertisement/deleteMicroSiteAdv', EntryIdContent, NoContent, [
    'microsite',
  ]),
  sortMicroSiteAdv: setting('advertisement/sortMicroSiteAdv', SortRequestContent, ['microsite']),
  getMicroSiteAdv2: question(
    'advertisement/getMicroSiteAdv2',
    NoContent,
    GetMicrositeAdv2ResponseContent,
  ),
  saveMicroSiteAdv2: save(
    'advertisement/saveMicroSiteAdv2',
    SaveMicrositeAdv2RequestContent,
    NoContent,
    ['microsite'],
  ),
}
