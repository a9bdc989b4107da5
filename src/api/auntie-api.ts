import { AuntieContent } from '#/models/api/auntie/auntie-content'
import {
  BirthListRequestContent,
  BirthListResponseContent,
  TodayDutyListRequestContent,
  TodayDutyListResponseContent,
} from '#/models/api/auntie/duties-content'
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
import { endpoint, NoContent } from './endpoint'

/** The company's register of aunties. */
export const auntieApi = {
  query: endpoint('auntie/auntielist', QueryRequestContent, QueryResponseContent),
  setAuntieStatus: endpoint('auntie/setauntiestatus', SetAuntieStatusRequestContent, NoContent, {
    changes: ['aunties'],
  }),
  setUrgentStatus: endpoint('auntie/seturgentstatus', SetUrgentStatusRequestContent, NoContent, {
    changes: ['aunties'],
  }),
  favorite: endpoint('auntie/favorite', FavoriteRequestContent, NoContent, {
    changes: ['aunties'],
  }),
  showcase: endpoint('auntie/setshowmobile', ShowcaseRequestContent, NoContent, {
    changes: ['aunties'],
  }),
  delete: endpoint('auntie/delauntie', AuntieContent, NoContent, { changes: ['aunties'] }),
  getRemark: endpoint('auntie/getRemark', AuntieContent, GetRemarkResponseContent),
  logs: endpoint('auntie/loglist', AuntieContent, LogsResponseContent),
  /** Keeps her resume as it is now, for a link that shows it like that. */
  createSnapshot: endpoint('auntie/sharehistory', AuntieContent, CreateSnapshotResponseContent),
  births: endpoint('auntie/birthlist', BirthListRequestContent, BirthListResponseContent),
  todayDuties: endpoint(
    'auntie/worktoday',
    TodayDutyListRequestContent,
    TodayDutyListResponseContent,
  ),
}
