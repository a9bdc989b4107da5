import { customerApi } from '#/api/customer-api'
import { basicsUtils } from '#/common/reference/basics-utils'
import { jobUtils } from '#/common/reference/job-utils'
import { staffUtils } from '#/common/reference/staff-utils'
import { type Lists, withLists } from '#/common/reference/with-lists'
import type { DetailsResponseContent } from '#/models/api/customer/details-content'
import type { Staff } from '#/models/company/staff'
import { referenceOf } from '#/models/customers/customer-reference'
import { unlimited } from '#/models/values/age-salary-ranges'
import { withCode, withCodes } from '#/models/values/codes'

const lists = {
  jobs: jobUtils.periodJobs,
  references: basicsUtils.customerReferences,
  tags: basicsUtils.customerTags,
  staffs: staffUtils.allStaffs,
  experiences: basicsUtils.experiences,
  educations: basicsUtils.educations,
  liveIns: basicsUtils.liveins,
}

export type CustomerDetails = ReturnType<typeof withNames>

/** A customer's record, with what its codes stand for. */
export async function loadCustomer(unicode: string, show?: (draft: CustomerDetails) => void) {
  const record = await customerApi.details({ unicode })
  return withLists(lists, known => withNames({ ...record, unicode }, known), show)
}

/** Jobs and tags that the lists lack are left out. */
function withNames(
  customer: DetailsResponseContent & { unicode: string },
  { jobs, references, tags, staffs, experiences, educations, liveIns }: Lists<typeof lists>,
) {
  const { minAge, maxAge, minSalary, maxSalary = unlimited } = customer
  const wanted = withCodes(jobs, customer.jobCodes)
  return {
    ...customer,
    jobs: wanted,
    jobNames: wanted.flatMap(({ name }) => name ?? []),
    reference: referenceOf(references, customer.referenceCode),
    tags: withCodes(tags, customer.tagCodes),
    experience: withCode(experiences, customer.experienceCode),
    education: withCode(educations, customer.educationCode),
    liveIn: withCode(liveIns, customer.liveInCode),
    staff: staffOf(customer, staffs),
    age: { min: minAge, max: maxAge },
    salary: minSalary === undefined ? undefined : { min: minSalary, max: maxSalary },
  }
}

/** Who is no longer among the staff still looks after the customer. */
function staffOf(
  { staffCode, staffName }: DetailsResponseContent,
  staffs: Staff[] = [],
): Staff | undefined {
  if (!staffCode) return undefined
  const staff = staffs.find(({ unicode }) => unicode === staffCode)
  return staff ?? { unicode: staffCode, name: staffName ?? staffCode }
}
