import { auntieApi } from '#/api/auntie-api'
import { baseinfoApi } from '#/api/baseinfo-api'
import { jobApi } from '#/api/job-api'
import { basicsUtils } from '#/common/reference/basics-utils'
import { jobUtils } from '#/common/reference/job-utils'
import type { DetailsResponseContent } from '#/models/api/auntie/details-content'
import type { Skill } from '#/models/aunties/skill'
import type { Job } from '#/models/orders/job'
import { type SalaryRange, unlimited } from '#/models/values/age-salary-ranges'
import { codesOf, keepCodes, withCode } from '#/models/values/codes'
import { JobType } from '#/models/values/job-type'
import type { Experience, LiveIn, ProfessionalCertificate } from '#/models/values/reference-values'
import { AuntieStatus } from '#/models/values/statuses'
import { createMissing } from '#/widgets/form/create-missing'
import type { Form } from '#/widgets/form/use-form'
import { loadExperiences } from './experience-list'

export interface JobValues {
  salary: SalaryRange
  showsSalary: boolean
  liveins: LiveIn[]
  jobs: Job[]
  skills: Skill[]
  status: AuntieStatus
  /** No row shows it: for its check alone. */
  isBanned: boolean
  experience: Experience
  confinements: number
  certificates: ProfessionalCertificate[]
}

export type JobData = Awaited<ReturnType<typeof loadJob>>

const loadChoices = async () => ({
  jobs: await jobUtils.periodJobs(),
  liveins: await basicsUtils.liveins(),
  certificates: await basicsUtils.professionalCertificates(),
})

export async function loadJobValues(details: DetailsResponseContent): Promise<Partial<JobValues>> {
  const choices = await loadChoices()
  const { minSalary = -1, maxSalary = unlimited } = details
  return {
    salary: minSalary < 0 ? undefined : { min: minSalary, max: maxSalary },
    showsSalary: !details.hidesSalary,
    liveins: keepCodes(choices.liveins, details.liveInCodes),
    jobs: keepCodes(await jobUtils.allJobs(), details.jobCodes),
    skills: keepCodes(await jobUtils.skills(), details.skillCodes),
    status: details.status,
    isBanned: details.status === AuntieStatus.banned,
    experience: withCode(await basicsUtils.experiences(), details.experienceCode),
    confinements: details.confinements,
    certificates: keepCodes(choices.certificates, details.certificateCodes),
  }
}

export const loadJob = async (unicode: string, details: DetailsResponseContent) => ({
  values: await loadJobValues(details),
  choices: await loadChoices(),
  work: await loadExperiences({ unicode, name: '工作' }),
  training: await loadExperiences({ unicode, name: '培训' }),
})

export async function saveJob(unicode: string, form: Form<JobValues>) {
  const { jobs = [], skills = [] } = form.read()
  // What a colleague has made meanwhile would be made a second time.
  if ([...jobs, ...skills].some(({ code }) => !code)) jobUtils.clearCache()
  await createMissing(form.rows.jobs, jobUtils.periodJobs, ({ name }) =>
    jobApi.newJob({ name, type: JobType.period }),
  )
  await createMissing(form.rows.skills, jobUtils.skills, ({ name, jobs }) =>
    baseinfoApi.newSkill({ name, jobs: [...jobs] }),
  )
  const values = form.read()
  return auntieApi.saveAuntieJob({
    unicode,
    jobCodes: codesOf(values.jobs),
    liveInCodes: codesOf(values.liveins),
    experienceCode: values.experience?.code,
    skillCodes: codesOf(values.skills),
    // Only if it was picked here: the blacklist or a contract may have changed it meanwhile.
    status: form.readChanges().status,
    minSalary: values.salary?.min,
    maxSalary: values.salary?.max,
    hidesSalary: values.showsSalary === false,
    confinements: values.confinements,
    certificateCodes: codesOf(values.certificates),
  })
}
