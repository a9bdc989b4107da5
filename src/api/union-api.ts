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
import { endpoint, NoContent } from './client/endpoint'

const save = <Request>(path: string, request: Kind<Request>) =>
  endpoint(path, request, NoContent, { changes: ['unions'] })

const saveUnion = save('unioncircle/circlesave', UpdateUnionRequestContent)

type UnionSettings = Omit<UpdateUnionRequestContent, 'id' | 'name' | 'auntieTimeline'>

function aboutAuntie<Answer>(answer: Kind<Answer>, showList: boolean) {
  const ask = endpoint('unioncircle/checkusertips', QueryAuntieTimelinesRequestContent, answer)
  return (auntie: Identity) => ask({ ...auntie, showList })
}

/** Alliances of agencies, their members, and what those tell each other about aunties. */
export const unionApi = {
  queryMyUnions: endpoint('unioncircle/circlelist', NoContent, QueryMyUnionsResponseContent),
  /** The company's own are among them. */
  queryAllUnions: endpoint('unioncircle/circlealllist', NoContent, QueryAllUnionsResponseContent),
  unionDetails: endpoint(
    'unioncircle/circledetail',
    UnionRequestContent,
    UnionDetailsResponseContent,
  ),
  createUnion: (union: UnionSettings & { name?: string }) =>
    saveUnion({ ...union, auntieTimeline: true }),
  /** Its name cannot be changed. */
  updateUnion: (union: UnionSettings & { id: string }) =>
    saveUnion({ ...union, auntieTimeline: true }),

  queryMembers: endpoint(
    'unioncircle/circlemembers',
    QueryMembersRequestContent,
    QueryMembersResponseContent,
  ),
  applyJoinUnion: save('unioncircle/memberjoin', ApplyJoinUnionRequestContent),
  processApply: save('unioncircle/memberverify', ProcessApplyRequestContent),
  removeMember: save('unioncircle/memberdel', RemoveMemberRequestContent),
  /** With no member named, the service removes the caller. */
  exitUnion: save('unioncircle/memberdel', UnionRequestContent),

  queryUnionTimelines: endpoint(
    'unioncircle/circletips',
    UnionRequestContent,
    TimelinesResponseContent,
  ),
  /** Only whether any of the company's alliances has entries about her. */
  checkAuntie: aboutAuntie(CheckAuntieResponseContent, false),
  queryAuntieTimelines: aboutAuntie(TimelinesResponseContent, true),
}
