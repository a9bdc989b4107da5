import { customerApi } from '#/api/customer-api'
import { basicsUtils } from '#/common/reference/basics-utils'
import { jobUtils } from '#/common/reference/job-utils'
import { staffUtils } from '#/common/reference/staff-utils'
import { findBirthplace } from '#/domains/people/id-card'
import type { DetailsResponseContent } from '#/models/api/customer/details-content'
import type { Staff } from '#/models/company/staff'
import { unlimited } from '#/models/values/age-salary-ranges'
import { withCode, withCodes } from '#/models/values/codes'

export type CustomerDetails = Awaited<ReturnType<typeof loadCustomer>>

/** A customer's record, with what its codes stand for. Codes that are not known are left out. */
export async function loadCustomer(unicode: string) {
  const record = await customerApi.details({ unicode })
  const { minAge, maxAge, minSalary, maxSalary = unlimited } = record
  const jobs = withCodes(await jobUtils.periodJobs(), record.jobCodes)
  return {
    ...record,
    unicode,
    jobs,
    jobNames: jobs.flatMap(({ name }) => name ?? []),
    reference: await find(basicsUtils.customerReferences, record.referenceCode),
    tags: withCodes(await basicsUtils.customerTags(), record.tagCodes),
    experience: await find(basicsUtils.experiences, record.experienceCode),
    education: await find(basicsUtils.educations, record.educationCode),
    liveIn: await find(basicsUtils.liveins, record.liveInCode),
    birthplace: await findBirthplace({
      provinceid: record.birthplaceProvinceId,
      cityid: record.birthplaceCityId,
    }),
    staff: await staffOf(record),
    age: { min: minAge, max: maxAge },
    salary: minSalary === undefined ? undefined : { min: minSalary, max: maxSalary },
  }
}

/** Asks for no list where the record names nothing of it. */
async function find<T extends { code?: string | number }>(
  load: () => Promise<T[]>,
  code?: T['code'],
) {
  return code === undefined ? undefined : withCode(await load(), code)
}

/** Who is no longer among the staff still looks after the customer. */
async function staffOf({
  staffCode,
  staffName,
}: DetailsResponseContent): Promise<Staff | undefined> {
  if (!staffCode) return undefined
  const staff = (await staffUtils.allStaffs()).find(({ unicode }) => unicode === staffCode)
  return staff ?? { unicode: staffCode, name: staffName ?? staffCode }
}
