import { auntieApi } from '#/api/auntie-api'
import { inTurn } from '#/common/loading/in-turn'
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
    load: inTurn(async ({ query, ...paging }) => {
      const request = { ...paging, minetype: mineType, ...toRequest(query) }
      const answer = await auntieApi.query(request)
      if (answer.summary) onCounted(answer.summary)
      return answer
    }),
    keyOf: ({ unicode }) => unicode,
    on: ['aunties'],
    query: { sortType: 'updatetime', keyword: '', filters: {} },
  })
}

function toRequest({ sortType, keyword, filters }: AuntieQuery): QueryOf<QueryRequestContent> {
  const [age] = filters.ages ?? []
  const [salary] = filters.salaries ?? []
  return {
    sorttype: sortType,
    keyword: keyword || undefined,
    employ: codesOf(filters.jobs),
    skill: codesOf(filters.skills),
    sex: filters.genders?.[0]?.code,
    livetype: filters.liveins?.[0]?.code,
    age_start: age?.min,
    age_end: age?.max,
    wagemin: salary?.min,
    wagemax: salary?.max,
    auntiestatus: codesOf(filters.statuses),
    yearbirth: codesOf(filters.animals),
    constellation: codesOf(filters.constellations),
    nation: filters.nationalities?.[0]?.code,
    school: filters.educations?.[0]?.code,
    experience: filters.experiences?.[0]?.code,
  }
}
