import { formatYMD } from '#/base/dates/dates'
import { jobUtils } from '#/common/reference/job-utils'
import { Media } from '#/common/uploads/media'
import { birthplaceOf } from '#/domains/people/id-card'
import type { SaveRequestContent } from '#/models/api/customer/details-content'
import type { Staff } from '#/models/company/staff'
import type { CustomerReference } from '#/models/customers/customer-reference'
import type { Job } from '#/models/orders/job'
import type { DistrictsPickerValue } from '#/models/places/district'
import { type LocationInfo, locationOf, placeOf } from '#/models/places/location-info'
import { type AgeRange, type SalaryRange, unlimited } from '#/models/values/age-salary-ranges'
import { codesOf, keepCodes } from '#/models/values/codes'
import type { Gender } from '#/models/values/personal-values'
import type { Education, Experience, LiveIn } from '#/models/values/reference-values'
import { CustomerStatus } from '#/models/values/statuses'
import { loadCustomer } from '#/routes/customers/load-customer'
import { type Form, keysOf } from '#/widgets/form/use-form'

/** What the rows of the form hold. */
export interface CustomerValues {
  code: string
  /** Shown nowhere: the service wants to be told the one that it has. */
  status: CustomerStatus
  jobs: Job[]
  reference: CustomerReference
  name: string
  mobile: string
  emergencyMobile: string
  location: LocationInfo
  staff: Staff
  jobContents: string
  remark: string

  workRestDesc: string
  education: Education
  age: AgeRange
  experience: Experience
  liveIn: LiveIn
  gender: Gender
  salary: SalaryRange

  /** 0 stands for any. */
  familyMembersCount: number
  familyMembersDesc: string
  houseSize: number
  due: Date
  babyBirthday: Date

  idcardImage: Media
  idcardName: string
  idcardNo: string
  birthplace: DistrictsPickerValue
  birthday: Date
}

export type CustomerRows = Form<CustomerValues>['rows']

export type StoredCustomer = Awaited<ReturnType<typeof loadStored>>

/** All that the form needs: unlike a screen that only shows it, none of it may come later. */
export async function loadStored(unicode: string) {
  const customer = await loadCustomer(unicode)
  return {
    ...customer,
    jobs: keepCodes(await jobUtils.allJobs(), customer.jobCodes),
    birthplace: await birthplaceOf(customer),
  }
}

/** The phone numbers come with stars: their rows start empty. */
export function valuesOf(customer: StoredCustomer): Partial<CustomerValues> {
  return {
    code: customer.code,
    status: customer.status,
    jobs: customer.jobs,
    reference: customer.reference,
    name: customer.name,
    location: locationOf(customer),
    staff: customer.staff,
    jobContents: customer.jobContents || undefined,
    remark: customer.remark,
    workRestDesc: customer.workRestDesc || undefined,
    education: customer.education,
    age: customer.minAge === undefined ? undefined : customer.age,
    experience: customer.experience,
    liveIn: customer.liveIn,
    gender: customer.gender,
    salary: customer.salary,
    familyMembersCount: customer.familyMembersCount || undefined,
    familyMembersDesc: customer.familyMembersDesc || undefined,
    houseSize: customer.houseSize || undefined,
    due: customer.due,
    babyBirthday: customer.babyBirthday,
    idcardImage: Media.stored(customer.idcardImagePath, customer.idcardImageShow),
    idcardName: customer.idcardName || undefined,
    idcardNo: customer.idcardNo || undefined,
    birthplace: customer.birthplace,
    birthday: customer.birthday,
  }
}

/** What a row sends that was emptied, or set to any: the service keeps what is left out. */
const emptied: { readonly [K in keyof CustomerValues]?: SaveRequestContent } = {
  education: { educationCode: 0 },
  age: { minAge: 0, maxAge: unlimited },
  experience: { experienceCode: 0 },
  liveIn: { liveInCode: 0 },
  gender: { gender: 0 },
  salary: { minSalary: 0, maxSalary: unlimited },
  familyMembersCount: { familyMembersCount: 0 },
  houseSize: { houseSize: 0 },
  due: { due: '' },
  babyBirthday: { babyBirthday: '' },
  birthplace: { birthplaceProvinceId: 0, birthplaceCityId: 0 },
  birthday: { birthday: '' },
}

/** The request for a customer who is stored already, with what the user has changed. */
export function editRequest(
  { read, readChanges }: Form<CustomerValues>,
  stored: StoredCustomer,
): SaveRequestContent {
  const changes = readChanges()
  const rows = keysOf(changes).filter(key => !changes[key])
  return Object.assign(requestOf(read(), stored), ...rows.map(key => emptied[key]))
}

/** `stored` is the customer as loaded, none for a new one. */
export function requestOf(
  values: Partial<CustomerValues>,
  stored?: StoredCustomer,
): SaveRequestContent {
  const { jobs, reference, location, staff, idcardImage, birthplace, ...others } = values
  const { education, age, experience, liveIn, salary, ...asTheyAre } = others
  const provinceId = birthplace?.province?.id
  // Without the key the service would keep a city of the former province.
  const hasMoved =
    provinceId && stored?.birthplaceCityId && provinceId !== stored.birthplaceProvinceId
  return {
    ...asTheyAre,
    ...placeOf(location),
    unicode: stored?.unicode,
    status: values.status ?? CustomerStatus.awaiting,
    // An emptied row shows the stored number again, and so must leave it alone.
    mobile: values.mobile || undefined,
    emergencyMobile: values.emergencyMobile || undefined,
    jobCodes: jobs && codesOf(jobs),
    referenceCode: reference?.code,
    staffCode: staff?.unicode,
    educationCode: education?.code,
    minAge: age?.min,
    maxAge: age?.max,
    experienceCode: experience?.code,
    liveInCode: liveIn?.code,
    minSalary: salary?.min,
    maxSalary: salary?.max,
    familyMembersCount: values.familyMembersCount || undefined,
    gender: values.gender?.code,
    due: formatYMD(values.due),
    babyBirthday: formatYMD(values.babyBirthday),
    birthday: formatYMD(values.birthday),
    idcardImagePath: idcardImage?.remotePath,
    birthplaceProvinceId: provinceId,
    birthplaceCityId: birthplace?.city?.id ?? (hasMoved ? 0 : undefined),
  }
}
