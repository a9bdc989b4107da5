import type { Skill } from '#/models/aunties/skill'
import type { Job } from '#/models/orders/job'
import { same } from '#/models/values/codes'

interface SkillGroup {
  /** None for the company's own skills that belong to no job. */
  job?: Job
  skills: Skill[]
}

/** What can still be chosen, job by job. The service's skills of no job stand under every one. */
export function skillGroups(
  skills: readonly Skill[],
  chosen: readonly Skill[],
  jobs: readonly Job[],
): SkillGroup[] {
  const free = skills.filter(
    skill => !chosen.some(other => same(other, skill) || other.name === skill.name),
  )
  const custom = free.filter(skill => !skill.jobs.length && !skill.systemCode)
  const ofJobs = jobs.map(job => ({
    job,
    skills: free.filter(skill => (skill.jobs.length ? belongsTo(skill, job) : skill.systemCode)),
  }))
  return custom.length ? [{ skills: custom }, ...ofJobs] : ofJobs
}

export const belongsTo = (skill: Skill, job: Job) => skill.jobs.some(code => code === job.code)
