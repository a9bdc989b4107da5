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
import { NoContent, question, save, slowQuestion } from './client/endpoint'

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
const viewPhone = slowQuestion(
  'baseinfo/phoneview',
  ViewPhoneRequestContent,
  ViewPhoneResponseContent,
)

/** The company's reference data. */
export const baseinfoApi = {
  basics: () => basics({ parentId: 0 }),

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
  newCustomerTag: (name: string) => newTag({ type: 0, name }),

  customerReferences: () => references({ type: 0 }),
  newCustomerReference: (name: string) => newReference({ type: 0, name }),

  // Each gives one full number, or the person's emergency number, and is logged by the service.
  viewAuntiePhone: (unicode: string, urgent = false) => viewPhone({ userType: 0, unicode, urgent }),
  viewCustomerPhone: (unicode: string, urgent = false) =>
    viewPhone({ userType: 1, unicode, urgent }),
  viewAuntieFamilyPhone: (unicode: string, familyId: number, urgent = false) =>
    viewPhone({ userType: 2, unicode, familyId, urgent }),
  viewCustomerAddressPhone: (unicode: string, addressId: number, urgent = false) =>
    viewPhone({ userType: 3, unicode, addressId, urgent }),
  viewPhoneLogs: question(
    'baseinfo/phonelist',
    ViewPhoneLogListRequestContent,
    ViewPhoneLogListResponseContent,
  ),

  advertisements: question('baseinfo/indexad', NoContent, AdvertisementsResponseContent),
}
