import type { Kind } from '#/base/records/record'
import {
  ApplyJoinUnionRequestContent,
  ProcessApplyRequestContent,
  QueryMembersRequestContent,
  QueryMembersResponseContent,
  RemoveMemberRequestContent,
} from '#/models/api/union/member-content'
import {
  CheckAuntieResponseContent,
  type Identity,
  QueryAuntieTimelinesRequestContent,
  TimelinesResponseContent,
} from '#/models/api/union/timeline-content'
import {
  QueryAllUnionsResponseContent,
  QueryMyUnionsResponseContent,
  UnionDetailsResponseContent,
  UnionRequestContent,
  UpdateUnionRequestContent,
} from '#/models/api/union/union-content'
import { NoContent, question, save } from './client/endpoint'

const change = <Request>(path: string, request: Kind<Request>) =>
  save(path, request, NoContent, ['unions'])

const saveUnion = change('unioncircle/circlesave', UpdateUnionRequestContent)

type UnionSettings = Omit<UpdateUnionRequestContent, 'id' | 'name' | 'auntieTimeline'>

function aboutAuntie<Answer>(answer: Kind<Answer>, showList: boolean) {
  const ask = question('unioncircle/checkusertips', QueryAuntieTimelinesRequestContent, answer)
  return (auntie: Identity) => ask({ ...auntie, showList })
}

/** Alliances of agencies, their members, and what those tell each other about aunties. */
export const unionApi = {
  queryMyUnions: question('unioncircle/circlelist', NoContent, QueryMyUnionsResponseContent),
  /** The company's own are among them. */
  queryAllUnions: question('unioncircle/circlealllist', NoContent, QueryAllUnionsResponseContent),
  unionDetails: question(
    'unioncircle/circledetail',
    UnionRequestContent,
    UnionDetailsResponseContent,
  ),
  createUnion: (union: UnionSettings & { name?: string }) =>
    saveUnion({ ...union, auntieTimeline: true }),
  /** Its name cannot be changed. */
  updateUnion: (union: UnionSettings & { id: string }) =>
    saveUnion({ ...union, auntieTimeline: true }),

  queryMembers: question(
    'unioncircle/circlemembers',
    QueryMembersRequestContent,
    QueryMembersResponseContent,
  ),
  applyJoinUnion: change('unioncircle/memberjoin', ApplyJoinUnionRequestContent),
  processApply: change('unioncircle/memberverify', ProcessApplyRequestContent),
  removeMember: change('unioncircle/memberdel', RemoveMemberRequestContent),
  /** With no member named, the service removes the caller. */
  exitUnion: change('unioncircle/memberdel', UnionRequestContent),

  queryUnionTimelines: question(
    'unioncircle/circletips',
    UnionRequestContent,
    TimelinesResponseContent,
  ),
  /** Only whether any of the company's alliances has entries about her. */
  checkAuntie: aboutAuntie(CheckAuntieResponseContent, false),
  queryAuntieTimelines: aboutAuntie(TimelinesResponseContent, true),
}
