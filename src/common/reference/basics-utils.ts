import { baseinfoApi } from '#/api/baseinfo-api'
import { under } from '#/base/records/record-kinds'
import { BasicsResponseContent } from '#/models/api/baseinfo/basics-content'
import type { CustomerReference } from '#/models/customers/customer-reference'
import type { CustomerTag } from '#/models/customers/customer-tag'
import {
  type BloodType,
  type ComplaintType,
  type Education,
  type Experience,
  type Height,
  type InterviewType,
  type JobUnit,
  type Language,
  type LiveIn,
  type MaritalStatus,
  Nationality,
  type ProfessionalCertificate,
  type Relationship,
  type Weight,
} from '#/models/values/reference-values'
import type { Basic } from '#/models/values/value-class'
import { CachedList } from './cached-list'
import { CachedLists } from './cached-lists'

const basics = new CachedLists(baseinfoApi.basics, {
  stored: { key: 'basics_cache', kind: under('basics', BasicsResponseContent) },
})
const references = new CachedList(baseinfoApi.customerReferences, { on: ['customerReferences'] })
const tags = new CachedList(baseinfoApi.customerTags, { on: ['customerTags'] })

/** One request brings the values of all categories. */
const values =
  <T extends Basic>(category: string) =>
  async () =>
    (await basics.get(category, 'all')) as T[]

/** The company's lists of coded values. Each call gives a list of the caller's own. */
export const basicsUtils = {
  clearTags: () => tags.clear(),

  interviewTypes: values<InterviewType>('interviewtype'),
  complaintTypes: values<ComplaintType>('complainttype'),
  maritalStatuses: values<MaritalStatus>('merray'),
  languages: values<Language>('languageinfo'),
  heights: values<Height>('heightcminfo'),
  weights: values<Weight>('weightkginfo'),
  professionalCertificates: values<ProfessionalCertificate>('certinfo'),
  bloodTypes: values<BloodType>('bloodtype'),
  nationalities: async () =>
    (await values('nation')()).map(({ code, name }) => Nationality.of(code, name)),
  relationships: values<Relationship>('familytype'),
  educations: values<Education>('school'),
  experiences: values<Experience>('experienceinfo'),
  liveins: values<LiveIn>('livetype'),
  jobUnits: values<JobUnit>('productunit'),

  customerReferences: (): Promise<CustomerReference[]> => references.get(),
  customerTags: (): Promise<CustomerTag[]> => tags.get(),
}
