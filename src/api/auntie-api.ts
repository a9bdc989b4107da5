import { integer, type Kind } from '#/base/records/record'
import { AuntieContent } from '#/models/api/auntie/auntie-content'
import {
  DetailsResponseContent,
  QueryAuntieNameRequestContent,
  QueryAuntieNameResponseContent,
  SimpleDetailsResponseContent,
} from '#/models/api/auntie/details-content'
import {
  BirthListRequestContent,
  BirthListResponseContent,
  TodayDutyListRequestContent,
  TodayDutyListResponseContent,
} from '#/models/api/auntie/duties-content'
import {
  DeleteEntryRequestContent,
  ExperiencesResponseContent,
  FamilyMembersResponseContent,
  SaveExperienceRequestContent,
  SaveFamilyMemberRequestContent,
} from '#/models/api/auntie/entries-content'
import {
  ExamListResponseContent,
  ExamResultListRequestContent,
  ExamResultListResponseContent,
} from '#/models/api/auntie/exams-content'
import {
  IdentityInquireResponseContent,
  InquireRequestContent,
  LaolaiInquireResponseContent,
} from '#/models/api/auntie/inquiry-content'
import {
  CreateSnapshotResponseContent,
  GetRemarkResponseContent,
  LogsResponseContent,
} from '#/models/api/auntie/logs-content'
import {
  FavoriteRequestContent,
  SetAuntieStatusRequestContent,
  SetUrgentStatusRequestContent,
  ShowcaseRequestContent,
} from '#/models/api/auntie/marks-content'
import { QueryRequestContent, QueryResponseContent } from '#/models/api/auntie/query-content'
import {
  DeletePhotoRequestContent,
  ReorderImageRequestContent,
  SaveBaseRequestContent,
  SaveBaseResponseContent,
  SaveJobRequestContent,
  SavePhotoRequestContent,
  SavePhotoResponseContent,
  SaveProfileRequestContent,
} from '#/models/api/auntie/save-content'
import { endpoint, NoContent } from './client/endpoint'

const changing = { changes: ['aunties'] } as const
const editing = { changes: ['aunties', 'auntieRecords'] } as const

/** One path adds, overwrites and removes the entries of one of her lists. */
function entryEndpoints<Request extends { id?: number }>(path: string, request: Kind<Request>) {
  const add: (entry: Request) => Promise<number> = endpoint(path, request, integer, editing)
  const edit: (entry: Request) => Promise<unknown> = endpoint(path, request, NoContent, editing)
  const remove = endpoint(path, DeleteEntryRequestContent, NoContent, editing)
  return {
    /** Gives the entry's id. */
    async save(entry: Request) {
      if (entry.id === undefined) return add(entry)
      await edit(entry)
      return entry.id
    },
    delete: (unicode: string, id: number) => remove({ unicode, id, status: false }),
  }
}

/** The company's register of aunties. */
export const auntieApi = {
  query: endpoint('auntie/auntielist', QueryRequestContent, QueryResponseContent),
  details: endpoint('auntie/detail', AuntieContent, DetailsResponseContent),
  simpleDetails: endpoint('auntie/simpledetail', AuntieContent, SimpleDetailsResponseContent),
  queryAuntieName: endpoint(
    'auntie/checknameidcard',
    QueryAuntieNameRequestContent,
    QueryAuntieNameResponseContent,
  ),

  saveAuntieBase: endpoint(
    'auntie/savecardinfo',
    SaveBaseRequestContent,
    SaveBaseResponseContent,
    editing,
  ),
  saveAuntieJob: endpoint('auntie/savehrinfo', SaveJobRequestContent, NoContent, editing),
  saveAuntieProfile: endpoint(
    'auntie/savepersoninfo',
    SaveProfileRequestContent,
    NoContent,
    editing,
  ),

  saveAuntiePhoto: endpoint(
    'auntie/saveimginfo',
    SavePhotoRequestContent,
    SavePhotoResponseContent,
    editing,
  ),
  deleteAuntiePhoto: endpoint('auntie/delimg', DeletePhotoRequestContent, NoContent, editing),
  reorderImage: endpoint('auntie/reorderImage', ReorderImageRequestContent, NoContent, editing),

  workExperiences: endpoint('auntie/worklist', AuntieContent, ExperiencesResponseContent),
  workExperience: entryEndpoints('auntie/saveworkinfo', SaveExperienceRequestContent),
  trainExperiences: endpoint('auntie/trainlist', AuntieContent, ExperiencesResponseContent),
  trainExperience: entryEndpoints('auntie/savetraininfo', SaveExperienceRequestContent),
  familyMembers: endpoint('auntie/familylist', AuntieContent, FamilyMembersResponseContent),
  familyMember: entryEndpoints('auntie/savefamilyinfo', SaveFamilyMemberRequestContent),

  setAuntieStatus: endpoint(
    'auntie/setauntiestatus',
    SetAuntieStatusRequestContent,
    NoContent,
    changing,
  ),
  setUrgentStatus: endpoint(
    'auntie/seturgentstatus',
    SetUrgentStatusRequestContent,
    NoContent,
    changing,
  ),
  favorite: endpoint('auntie/favorite', FavoriteRequestContent, NoContent, changing),
  showcase: endpoint('auntie/setshowmobile', ShowcaseRequestContent, NoContent, changing),
  delete: endpoint('auntie/delauntie', AuntieContent, NoContent, changing),
  getRemark: endpoint('auntie/getRemark', AuntieContent, GetRemarkResponseContent),
  logs: endpoint('auntie/loglist', AuntieContent, LogsResponseContent),
  /** Records that her resume is passed on: the link carries the answer's id. */
  createSnapshot: endpoint('auntie/sharehistory', AuntieContent, CreateSnapshotResponseContent),
  births: endpoint('auntie/birthlist', BirthListRequestContent, BirthListResponseContent),
  todayDuties: endpoint(
    'auntie/worktoday',
    TodayDutyListRequestContent,
    TodayDutyListResponseContent,
  ),

  identityInquire: endpoint(
    'credit/checkcard',
    InquireRequestContent,
    IdentityInquireResponseContent,
  ),
  /** Whether the courts list her as somebody who does not comply with a judgement. */
  laolaiInquire: endpoint('credit/court', InquireRequestContent, LaolaiInquireResponseContent),
  exams: endpoint('exam/getlist', NoContent, ExamListResponseContent),
  examResults: endpoint(
    'exam/getresult',
    ExamResultListRequestContent,
    ExamResultListResponseContent,
  ),
}
