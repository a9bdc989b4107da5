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
import { NoContent, question, save } from './client/endpoint'

const basics = question('baseinfo/index', DistrictsRequestContent, BasicsResponseContent)
const tags = question('baseinfo/taglist', TagsRequestContent, TagsResponseContent)
const newTag = save('baseinfo/tagadd', NewTagRequestContent, NewTagResponseContent, [
  'customerTags',
])
const references = question(
  'baseinfo/sourcelist',
  ReferencesRequestContent,
  ReferencesResponseContent,
)
const newReference = save(
  'baseinfo/sourceadd',
  NewReferenceRequestContent,
  NewReferenceResponseContent,
  ['customerReferences'],
)
const viewPhone = save('baseinfo/phoneview', ViewPhoneRequestContent, ViewPhoneResponseContent, [])

/** The company's reference data. */
export const baseinfoApi = {
  basics: () => basics({ parentid: 0 }),

  districts: question('baseinfo/getarealist', DistrictsRequestContent, DistrictsResponseContent, {
    token: false,
  }),
  getDistrictByIDCard: question(
    'baseinfo/getareabycardid',
    GetDistrictByIDCardRequestContent,
    GetDistrictByIDCardResponseContent,
  ),
  getDistrictByName: question(
    'baseinfo/getareaidbyname',
    GetDistrictByNameRequestContent,
    GetDistrictByNameResponseContent,
  ),

  skills: question('baseinfo/skill', NoContent, SkillsResponseContent),
  newSkill: save('baseinfo/skilladd', NewSkillRequestContent, NewSkillResponseContent, ['skills']),
  deleteSkill: save('baseinfo/skilldel', DeleteSkillRequestContent, NoContent, ['skills']),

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
  viewPhoneLogs: question(
    'baseinfo/phonelist',
    ViewPhoneLogListRequestContent,
    ViewPhoneLogListResponseContent,
  ),

  advertisements: question('baseinfo/indexad', NoContent, AdvertisementsResponseContent),
}
