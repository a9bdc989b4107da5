import { chinaTime } from '#/base/records/china-time'
import { integer, list, named, record, required, text, type ValueOf } from '#/base/records/record'
import { day, seconds } from '#/base/records/record-kinds'

/** A time in which an auntie is taken: on a contract, or by somebody outside the agency. */
const AuntieScheduleListItem = record({
  /** 1 for an outside schedule. */
  type: integer,
  contractUnicode: named('unicode', text),
  jobCode: named('employ', text),
  jobName: named('employname', text),
  customerName: named('customername', text),
  /** Who recorded it. */
  trueName: named('truename', text),
  contractAuntieId: named('contractauntieid', integer),
  start: named('auntiestime', chinaTime),
  /** None as long as it lasts. */
  end: named('auntieetime', chinaTime),
  createTime: named('createtime', seconds),
})
export type AuntieScheduleListItem = ValueOf<typeof AuntieScheduleListItem>

export const AuntieScheduleListResponseContent = record({
  total: integer,
  list: list(AuntieScheduleListItem),
})

/** A new one has no `contractAuntieId`. */
export const SaveExtraScheduleRequestContent = record({
  contractAuntieId: named('contractauntieid', integer),
  auntieUnicode: named('auntieunicode', required(text)),
  customerName: named('customername', text),
  customerMobile: named('customermobile', text),
  jobCode: named('employ', text),
  beginTime: named('stime', day),
  endTime: named('etime', day),
})

export const ExtraScheduleContent = record({ contractAuntieId: named('contractauntieid', integer) })
