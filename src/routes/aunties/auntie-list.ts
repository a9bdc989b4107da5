import { auntieApi } from '#/api/auntie-api'
import { PagedList, type QueryOf } from '#/common/loading/paged-list'
import type { AuntieSummary, QueryRequestContent } from '#/models/api/auntie/query-content'
import type { Auntie } from '#/models/aunties/auntie'
import type { Skill } from '#/models/aunties/skill'
import type { Job } from '#/models/orders/job'
import type { AgeRange, SalaryRange } from '#/models/values/age-salary-ranges'
import { codesOf } from '#/models/values/codes'
import type { Animal, Constellation, Gender } from '#/models/values/personal-values'
import type { Education, Experience, LiveIn, Nationality } from '#/models/values/reference-values'
import type { AuntieStatus } from '#/models/values/statuses'

/** What is chosen of each kind. Nothing chosen filters nothing. */
export interface AuntieFilters {
  readonly jobs?: readonly Job[]
  readonly liveins?: readonly LiveIn[]
  readonly genders?: readonly Gender[]
  readonly statuses?: readonly AuntieStatus[]
  readonly animals?: readonly Animal[]
  readonly constellations?: readonly Constellation[]
  readonly educations?: readonly Education[]
  readonly nationalities?: readonly Nationality[]
  readonly skills?: readonly Skill[]
  readonly experiences?: readonly Experience[]
  readonly salaries?: readonly SalaryRange[]
  readonly ages?: readonly AgeRange[]
}

interface AuntieQuery {
  readonly sortType: 'updatetime' | 'createtime' | 'geo'
  readonly keyword: string
  readonly filters: AuntieFilters
}

export type AuntieList = PagedList<Auntie, AuntieQuery>

/** A tab of the register. `onCounted` hears of the number of aunties in each of the tabs. */
export function auntieList(
  mineType: number | undefined,
  onCounted: (summary: AuntieSummary) => void,
): AuntieList {
  return new PagedList<Auntie, AuntieQuery>({
    async load({ query, ...paging }) {
      const request = { ...paging, mineType, ...toRequest(query) }
      const answer = await auntieApi.query(request)
      if (answer.summary) onCounted(answer.summary)
      return answer
    },
    keyOf: ({ unicode }) => unicode,
    on: ['aunties'],
    query: { sortType: 'updatetime', keyword: '', filters: {} },
  })
}

function toRequest({ sortType, keyword, filters }: AuntieQuery): QueryOf<QueryRequestContent> {
  const [age] = filters.ages ?? []
  const [salary] = filters.salaries ?? []
  return {
    sortType,
    keyword: keyword || undefined,
    jobCodes: codesOf(filters.jobs),
    skillCodes: codesOf(filters.skills),
    genderCode: filters.genders?.[0]?.code,
    liveInCode: filters.liveins?.[0]?.code,
    minAge: age?.min,
    maxAge: age?.max,
    minSalary: salary?.min,
    maxSalary: salary?.max,
    statuses: codesOf(filters.statuses),
    animals: codesOf(filters.animals),
    constellations: codesOf(filters.constellations),
    nationalityCode: filters.nationalities?.[0]?.code,
    educationCode: filters.educations?.[0]?.code,
    experienceCode: filters.experiences?.[0]?.code,
  }
}
