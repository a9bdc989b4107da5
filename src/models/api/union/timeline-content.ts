import {
  flag,
  list,
  named,
  record,
  required,
  text,
  type ValueOf,
  withDefault,
} from '#/base/records/record'
import { seconds } from '#/base/records/record-kinds'

/** What an agency has told its alliances about an auntie. */
const TimelineItem = record({
  createTime: named('createtime', seconds),
  comment: text,
  /** Of the agency. */
  shortName: named('shortname', text),
  /** These two are missing where all entries are about one auntie. */
  auntieName: named('auntiename', text),
  auntieCardId: named('auntiecardid', text),
  images: named('imglist', withDefault(list(record({ url: text })), [])),
})
export type TimelineItem = ValueOf<typeof TimelineItem>

export const TimelinesResponseContent = record({ list: required(list(TimelineItem)) })

export interface Identity {
  name: string
  idcardNo: string
}

export const QueryAuntieTimelinesRequestContent = record({
  idcardNo: named('cardid', text),
  name: named('username', text),
  showList: named('showlist', flag),
})

export const CheckAuntieResponseContent = record({ hasTimelines: named('tipstatus', flag) })
