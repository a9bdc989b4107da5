import { chinaTime } from '#/base/records/china-time'
import { integer, list, named, record, required, text, type ValueOf } from '#/base/records/record'
import { coded, codes, dateTime, day, seconds } from '#/base/records/record-kinds'
import { InterviewStatus } from '#/models/values/statuses'

export const showTypes = { schedule: 0, history: 1 }

const id = named('interviewid', required(integer))
const status = named('interviewstatus', coded(InterviewStatus))
const customerUnicode = named('customerid', required(text))

const appointment = {
  auntieName: named('auntieusername', text),
  time: named('interviewtime', chinaTime),
  comment: text,
}

export const NewInterviewRequestContent = record({
  customerUnicode,
  /** Each gets an interview of her own. */
  auntieUnicodes: named('auntiecode', codes),
  type: integer,
  comment: text,
  time: named('interviewtime', dateTime),
})

export const InterviewListRequestContent = record({
  page: required(integer),
  limit: required(integer),
  start: named('stime', day),
  end: named('etime', day),
  showType: named('showtype', integer),
})

const Interview = record({
  id,
  status,
  ...appointment,
  customerName: named('customername', text),
  jobName: named('employname', text),
  typeName: named('typename', text),
  /** Who entered it. */
  staffName: named('truename', text),
  createTime: named('createtime', seconds),
})
export type Interview = ValueOf<typeof Interview>

export const InterviewListResponseContent = record({ total: integer, list: list(Interview) })

export const SetInterviewStatusRequestContent = record({ id, status, remark: text })

export const CustomerInterviewListRequestContent = record({ customerUnicode })

const CustomerInterview = record({
  ...appointment,
  auntieUnicode: named('unicode', text),
  avatar: text,
  mobile: text,
})
export type CustomerInterview = ValueOf<typeof CustomerInterview>

export const CustomerInterviewListResponseContent = record({ list: list(CustomerInterview) })
