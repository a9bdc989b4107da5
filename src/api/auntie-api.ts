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
import { NoContent, question, save, setting, slowQuestion } from './client/endpoint'

const saving = ['aunties'] as const

/** One path adds, overwrites and removes the entries of one of her lists. */
function entryEndpoints<Request extends { id?: number }>(path: string, request: Kind<Request>) {
  const topics = ['auntieEntries', ...saving] as const
  const add: (entry: Request) => Promise<number> = save(path, request, integer, topics)
  const edit: (entry: Request) => Promise<unknown> = save(path, request, NoContent, topics)
  const remove = save(path, DeleteEntryRequestContent, NoContent, topics)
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
  query: question('auntie/auntielist', QueryRequestContent, QueryResponseContent),
  details: question('auntie/detail', AuntieContent, DetailsResponseContent),
  simpleDetails: question('auntie/simpledetail', AuntieContent, SimpleDetailsResponseContent),
  /** Goes on to the register of identities. */
  queryAuntieName: slowQuestion(
    'auntie/checknameidcard',
    QueryAuntieNameRequestContent,
    QueryAuntieNameResponseContent,
  ),

  saveAuntieBase: save(
    'auntie/savecardinfo',
    SaveBaseRequestContent,
    SaveBaseResponseContent,
    saving,
    { varying: ['idcardImagePath', 'passportImagePath'] },
  ),
  saveAuntieJob: save('auntie/savehrinfo', SaveJobRequestContent, NoContent, saving),
  saveAuntieProfile: save('auntie/savepersoninfo', SaveProfileRequestContent, NoContent, saving),

  saveAuntiePhoto: save(
    'auntie/saveimginfo',
    SavePhotoRequestContent,
    SavePhotoResponseContent,
    saving,
  ),
  deleteAuntiePhoto: save('auntie/delimg', DeletePhotoRequestContent, NoContent, saving),
  reorderImage: setting('auntie/reorderImage', ReorderImageRequestContent, saving),

  workExperiences: question('auntie/worklist', AuntieContent, ExperiencesResponseContent),
  workExperience: entryEndpoints('auntie/saveworkinfo', SaveExperienceRequestContent),
  trainExperiences: question('auntie/trainlist', AuntieContent, ExperiencesResponseContent),
  trainExperience: entryEndpoints('auntie/savetraininfo', SaveExperienceRequestContent),
  familyMembers: question('auntie/familylist', AuntieContent, FamilyMembersResponseContent),
  familyMember: entryEndpoints('auntie/savefamilyinfo', SaveFamilyMemberRequestContent),

  setAuntieStatus: setting('auntie/setauntiestatus', SetAuntieStatusRequestContent, saving),
  setUrgentStatus: setting('auntie/seturgentstatus', SetUrgentStatusRequestContent, saving),
  favorite: setting('auntie/favorite', FavoriteRequestContent, saving),
  showcase: setting('auntie/setshowmobile', ShowcaseRequestContent, saving),
  /** Her contracts and what was written about her go with her. */
  delete: save('auntie/delauntie', AuntieContent, NoContent, [...saving, 'contracts', 'comments']),
  getRemark: question('auntie/getRemark', AuntieContent, GetRemarkResponseContent),
  logs: question('auntie/loglist', AuntieContent, LogsResponseContent),
  /** Records that her resume is passed on: the link carries the answer's id. */
  createSnapshot: slowQuestion('auntie/sharehistory', AuntieContent, CreateSnapshotResponseContent),
  births: question('auntie/birthlist', BirthListRequestContent, BirthListResponseContent),
  todayDuties: question(
    'auntie/worktoday',
    TodayDutyListRequestContent,
    TodayDutyListResponseContent,
  ),

  /** This enquiry and the next go on to an authority, and each one counts. */
  identityInquire: slowQuestion(
    'credit/checkcard',
    InquireRequestContent,
    IdentityInquireResponseContent,
  ),
  /** Whether the courts list her as somebody who does not comply with a judgement. */
  laolaiInquire: slowQuestion('credit/court', InquireRequestContent, LaolaiInquireResponseContent),
  exams: question('exam/getlist', NoContent, ExamListResponseContent),
  examResults: question(
    'exam/getresult',
    ExamResultListRequestContent,
    ExamResultListResponseContent,
  ),
}
