import { integer, list, named, record, required, text, type ValueOf } from '#/base/records/record'
import { seconds } from '#/base/records/record-kinds'

const ExamListItem = record({
  unicode: text,
  name: named('typename', text),
  questionCount: named('randcount', integer),
  allowedMinutes: named('examtime', integer),
  paperUrl: named('url', text),
})
export type ExamListItem = ValueOf<typeof ExamListItem>

export const ExamListResponseContent = record({ list: list(ExamListItem) })

export const ExamResultListRequestContent = record({
  page: required(integer),
  limit: required(integer),
})

const ExamResultListItem = record({
  examName: named('typename', text),
  auntieName: named('username', text),
  mobile: text,
  usedSeconds: named('usetime', integer),
  score: named('examscore', integer),
  createTime: named('createtime', seconds),
})
export type ExamResultListItem = ValueOf<typeof ExamResultListItem>

export const ExamResultListResponseContent = record({
  total: integer,
  list: list(ExamResultListItem),
})
