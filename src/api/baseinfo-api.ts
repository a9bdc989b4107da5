import { AdvertisementsResponseContent } from '#/models/api/baseinfo/advertisements-content'
import { BasicsResponseContent } from '#/models/api/baseinfo/basics-content'
import {
  DistrictsRequestContent,
  DistrictsResponseContent,
  GetDistrictByIDCardRequestContent,
  GetDistrictByIDCardResponseContent,
  GetDistrictByNameRequestContent,
  GetDistrictByNameResponseContent,
} from '#/models/api/baseinfo/districts-content'
import {
  NewReferenceRequestContent,
  NewReferenceResponseContent,
  ReferencesRequestContent,
  ReferencesResponseContent,
} from '#/models/api/baseinfo/references-content'
import {
  DeleteSkillRequestContent,
  NewSkillRequestContent,
  NewSkillResponseContent,
  SkillsResponseContent,
} from '#/models/api/baseinfo/skills-content'
import {
  NewTagRequestContent,
  NewTagResponseContent,
  TagsRequestContent,
  TagsResponseContent,
} from '#/models/api/baseinfo/tags-content'
import {
  ViewPhoneLogListRequestContent,
  ViewPhoneLogListResponseContent,
  ViewPhoneRequestContent,
  ViewPhoneResponseContent,
} from '#/models/api/baseinfo/view-phone-content'
import { endpoint, NoContent } from './client/endpoint'

const basics = endpoint('baseinfo/index', DistrictsRequestContent, BasicsResponseContent)
const tags = endpoint('baseinfo/taglist', TagsRequestContent, TagsResponseContent)
const newTag = endpoint('baseinfo/tagadd', NewTagRequestContent, NewTagResponseContent, {
  changes: ['customerTags'],
})
const references = endpoint(
  'baseinfo/sourcelist',
  ReferencesRequestContent,
  ReferencesResponseContent,
)
const newReference = endpoint(
  'baseinfo/sourceadd',
  NewReferenceRequestContent,
  NewReferenceResponseContent,
  { changes: ['customerReferences'] },
)
const viewPhone = endpoint('baseinfo/phoneview', ViewPhoneRequestContent, ViewPhoneResponseContent)

/** The company's reference data. */
export const baseinfoApi = {
  basics: () => basics({ parentid: 0 }),

  districts: endpoint('baseinfo/getarealist', DistrictsRequestContent, DistrictsResponseContent, {
    token: false,
  }),
  getDistrictByIDCard: endpoint(
    'baseinfo/getareabycardid',
    GetDistrictByIDCardRequestContent,
    GetDistrictByIDCardResponseContent,
  ),
  getDistrictByName: endpoint(
    'baseinfo/getareaidbyname',
    GetDistrictByNameRequestContent,
    GetDistrictByNameResponseContent,
  ),

  skills: endpoint('baseinfo/skill', NoContent, SkillsResponseContent),
  newSkill: endpoint('baseinfo/skilladd', NewSkillRequestContent, NewSkillResponseContent, {
    changes: ['skills'],
  }),
  deleteSkill: endpoint('baseinfo/skilldel', DeleteSkillRequestContent, NoContent, {
    changes: ['skills'],
  }),

  customerTags: () => tags({ type: 0 }),
  newCustomerTag: (tagname: string) => newTag({ type: 0, tagname }),

  customerReferences: () => references({ type: 0 }),
  newCustomerReference: (sourcename: string) => newReference({ type: 0, sourcename }),

  // Each gives one full number, or the person's emergency number, and is logged by the service.
  viewAuntiePhone: (usercode: string, urgent = false) =>
    viewPhone({ usertype: 0, usercode, urgent }),
  viewCustomerPhone: (usercode: string, urgent = false) =>
    viewPhone({ usertype: 1, usercode, urgent }),
  viewAuntieFamilyPhone: (usercode: string, familyid: number, urgent = false) =>
    viewPhone({ usertype: 2, usercode, familyid, urgent }),
  viewCustomerAddressPhone: (usercode: string, addressid: number, urgent = false) =>
    viewPhone({ usertype: 3, usercode, addressid, urgent }),
  viewPhoneLogs: endpoint(
    'baseinfo/phonelist',
    ViewPhoneLogListRequestContent,
    ViewPhoneLogListResponseContent,
  ),

  advertisements: endpoint('baseinfo/indexad', NoContent, AdvertisementsResponseContent),
}
