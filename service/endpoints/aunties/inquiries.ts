/*
 * Answers two inquiries about an auntie: whether her name fits her card number, and whether a
 * court lists her as a debtor. The first stores its outcome on the auntie; the second is composed
 * anew from her status and code for each request and stored nowhere.
 */
import { day, dayText, now } from '../../base/time'
import { nameStatus } from '../../data/aunties/auntie-changes'
import type { Auntie } from '../../data/aunties/aunties'
import { auntieOf, auntieStatuses } from '../../data/aunties/aunties'
import { areaName } from '../../data/reference/areas'
import type { ByCode, Endpoints, Session } from '../../endpoint'

/**
 * The index is the status that `nameStatus` returns, so the order matters: 0 no card number, 1 a
 * match, 2 a mismatch.
 */
const identityMessages = [
  '未录入身份证号码，无法验证',
  '姓名与身份证号一致',
  '姓名与身份证号不一致',
]

const debts = [
  { cause: '民间借贷', yuan: 32_000, daysAgo: 410 },
  { cause: '信用卡', yuan: 8_600, daysAgo: 960 },
]

function courtRecords({ username, cardprovince, cardcity }: Auntie) {
  const court = `${areaName(cardcity)}中级人民法院`
  return debts.map(({ cause, yuan, daysAgo }) => {
    // Dates are counted back from now, so the records never age: the first debt is registered 410
    // days ago and published 365 days ago, 45 days later.
    const regDate = dayText(now() - daysAgo * day)
    // The first debt gets 执410号 for its case and 民初487号 for its judgment, 410 + 77.
    const file = `（${regDate.slice(0, 4)}）${String(cardcity).slice(0, 4)}`
    return {
      iname: username,
      caseCode: `${file}执${daysAgo}号`,
      gistId: `${file}民初${daysAgo + 77}号`,
      gistUnit: court,
      courtName: court,
      areaName: areaName(cardprovince),
      performance: '全部未履行',
      disruptTypeName: '有履行能力而拒不履行生效法律文书确定义务',
      duty: `${cause}纠纷：被告于判决生效之日起十日内偿还本金${yuan}元及利息。`,
      regDate,
      publishDate: dayText(now() - (daysAgo - 45) * day),
    }
  })
}

/** The courts know those on the blacklist, and have no answer for a code that ends in 7. */
function courtAnswer(auntie: Auntie) {
  // Tested first, so a banned auntie gets her records even if her code ends in 7.
  if (auntie.auntiestatus === auntieStatuses.banned) {
    const list = courtRecords(auntie)
    return { creditcode: 2, msg: `查询到${list.length}条失信记录`, count: list.length, list }
  }
  return auntie.unicode.endsWith('7')
    ? { creditcode: 3, msg: '法院数据暂时无法查询，请稍后再试', count: 0 }
    : { creditcode: 1, msg: '未查询到失信记录', count: 0 }
}

export const endpoints: Endpoints<Session> = {
  'credit/checkcard': (request: ByCode, session) => {
    const auntie = auntieOf(session, request.unicode)
    const cardidstatus = nameStatus(auntie.cardid, auntie.username, session)
    auntie.cardidstatus = cardidstatus
    return { cardidstatus, msg: identityMessages[cardidstatus], inquireTime: now() }
  },

  'credit/court': (request: ByCode, session) => ({
    ...courtAnswer(auntieOf(session, request.unicode)),
    inquireTime: now(),
  }),
}
