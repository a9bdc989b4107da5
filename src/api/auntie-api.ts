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

/** Of a mark, which her resume takes over without asking again. */
const marking = { changes: ['aunties'] } as const
const saving = { changes: ['aunties', 'auntieRecords'] } as const

/** One path adds, overwrites and removes the entries of one of her lists. */
function entryEndpoints<Request extends { id?: number }>(path: string, request: Kind<Request>) {
  const add: (entry: Request) => Promise<number> = endpoint(path, request, integer, saving)
  const edit: (entry: Request) => Promise<unknown> = endpoint(path, request, NoContent, saving)
  const remove = endpoint(path, DeleteEntryRequestContent, NoContent, saving)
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
    saving,
  ),
  saveAuntieJob: endpoint('auntie/savehrinfo', SaveJobRequestContent, NoContent, saving),
  saveAuntieProfile: endpoint(
    'auntie/savepersoninfo',
    SaveProfileRequestContent,
    NoContent,
    saving,
  ),

  saveAuntiePhoto: endpoint(
    'auntie/saveimginfo',
    SavePhotoRequestContent,
    SavePhotoResponseContent,
    saving,
  ),
  deleteAuntiePhoto: endpoint('auntie/delimg', DeletePhotoRequestContent, NoContent, saving),
  reorderImage: endpoint('auntie/reorderImage', ReorderImageRequestContent, NoContent, saving),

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
    marking,
  ),
  setUrgentStatus: endpoint(
    'auntie/seturgentstatus',
    SetUrgentStatusRequestContent,
    NoContent,
    marking,
  ),
  favorite: endpoint('auntie/favorite', FavoriteRequestContent, NoContent, marking),
  showcase: endpoint('auntie/setshowmobile', ShowcaseRequestContent, NoContent, marking),
  delete: endpoint('auntie/delauntie', AuntieContent, NoContent, marking),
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
