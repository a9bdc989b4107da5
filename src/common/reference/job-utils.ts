import { baseinfoApi } from '#/api/baseinfo-api'
import { jobApi } from '#/api/job-api'
import { named, record } from '#/base/records/record'
import { SkillList } from '#/models/api/baseinfo/skills-content'
import { JobList } from '#/models/api/job/jobs-content'
import type { Skill } from '#/models/aunties/skill'
import type { Job } from '#/models/orders/job'
import { withCode } from '#/models/values/codes'
import { JobType } from '#/models/values/job-type'
import { pinyinStringComparator } from '#/models/values/sortable'
import { basicsUtils } from './basics-utils'
import { CachedList } from './cached-list'
import { loadPinyin } from './pinyin'

const jobs = new CachedList(jobApi.allJobs, {
  on: ['jobs'],
  stored: { key: 'basics_jobs_cache', kind: record({ list: named('jobs', JobList) }) },
})
const skills = new CachedList(baseinfoApi.skills, {
  on: ['skills'],
  stored: { key: 'basics_skills_cache', kind: record({ list: named('skills', SkillList) }) },
})

async function getJobs(isWanted: (job: Job) => boolean | undefined = () => true) {
  const rows = await jobs.get()
  const units = await basicsUtils.jobUnits()
  const pinyin = await loadPinyin()
  return rows
    .map(
      ({ unitId, ...row }): Job => ({
        ...row,
        pinyin: pinyin(row.name),
        unit: withCode(units, unitId),
      }),
    )
    .filter(isWanted)
    .sort(pinyinStringComparator)
}

/** What the company sells, and what aunties can do. Each call gives a list of the caller's own. */
export const jobUtils = {
  /** The next call asks the service, which colleagues may have told something new. */
  clearCache() {
    jobs.clear()
    skills.clear()
  },

  allJobs: () => getJobs(),
  periodJobs: () => getJobs(job => job.status && job.type === JobType.period),
  timesJobs: () => getJobs(job => job.status && job.type === JobType.times),
  suiteJobs: () => getJobs(job => job.status && job.type === JobType.suite),
  /** Also those that are not on sale. */
  allTimesJobs: () => getJobs(job => job.type === JobType.times),

  async skills(): Promise<Skill[]> {
    const rows = await skills.get()
    const pinyin = await loadPinyin()
    return rows
      .map(row => ({
        ...row,
        pinyin: pinyin(row.name),
        jobs: row.jobs?.filter(code => code !== '*') ?? [],
      }))
      .sort(pinyinStringComparator)
  },
}
