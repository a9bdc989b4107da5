/*
 * Answers the requests about aunties: the filtered list, small edits, deletion, the log, and the
 * overviews of birthdays and of work starting today. Edits of status, urgency and visibility go
 * through change(), which also stamps the record and writes its log. Reads turn records into flat
 * rows, with listed() for aunties and atWork() for running contracts. The lookup, change() and
 * setStatus() are exported for use by other endpoints.
 */
import { ageOf, daysToBirthday } from '../../base/birthdays'
import { nextNumber } from '../../base/memory'
import { listedPerson, type Query, query, urgencies } from '../../base/query'
import { midnight, now } from '../../base/time'
import { auntieFilters } from '../../data/aunties/auntie-filters'
import { type Auntie, aunties } from '../../data/aunties/aunties'
import { comments } from '../../data/aunties/comments'
import { type Contract, contracts, runningContracts } from '../../data/money/contracts'
import { jobNames, jobs } from '../../data/orders/jobs'
import { areaName } from '../../data/reference/areas'
import {
  type Endpoints,
  find,
  type Paging,
  paged,
  remove,
  requireAdministrator,
  type Session,
} from '../../endpoint'

const statuses = new Map([
  [0, '待岗'],
  [1, '上户中'],
  [2, '培训中'],
  [3, '休假中'],
  [4, '转行'],
  [5, '待完善'],
  [-1, '黑名单'],
])

export type ByCode = { unicode: string }

/**
 * Searches only the aunties of the session; the last argument is the message for a code that is
 * not found.
 */
export const auntieOf = ({ unicode }: ByCode, session: Session) =>
  find(aunties(session), auntie => auntie.unicode === unicode, '阿姨不存在或已被删除')

/**
 * Changes the auntie in place and puts the log entry first, so the log runs from newest to oldest.
 * The update time is assigned last and wins over one in the changes. The empty object serves
 * handlers as their answer.
 */
export function change(
  auntie: Auntie,
  changes: Partial<Auntie>,
  content: string,
  { user }: Session,
) {
  Object.assign(auntie, changes, { updatetime: now() })
  auntie.log.unshift({ truename: user.truename, content, createtime: now() })
  return {}
}

/**
 * The old status name is read before the change. A reason is stored only with -1 and any other
 * status clears it, but the log mentions it for every status: from 0 to -1 with reason 迟到 it reads
 * "修改状态：待岗 → 黑名单，原因：迟到".
 */
export function setStatus(auntie: Auntie, auntiestatus: number, reason = '', session: Session) {
  const names = [auntie.auntiestatus, auntiestatus].map(status => statuses.get(status))
  const blackreson = auntiestatus === -1 ? reason : ''
  const content = `修改状态：${names.join(' → ')}${reason && `，原因：${reason}`}`
  return change(auntie, { auntiestatus, blackreson }, content, session)
}

const listed = (auntie: Auntie, session: Session) => ({
  unicode: auntie.unicode,
  usercode: auntie.usercode,
  username: auntie.username,
  cardid: auntie.cardid,
  avatar: auntie.avatar,
  avatarshow: session.file(auntie.avatar),
  employ: jobNames(jobs(session), auntie.employ).join(','),
  experience: auntie.experience,
  introduce: auntie.introduce,
  cardprovincename: areaName(auntie.cardprovince),
  cardcityname: areaName(auntie.cardcity),
  age: ageOf(auntie.birthday),
  sex: auntie.sex,
  blackreson: auntie.blackreson,
  auntiestatus: auntie.auntiestatus,
  ...listedPerson(auntie),
})

/**
 * Needs a contract with at least one engagement and reads only the first. The row's unicode is the
 * auntie's; the contract's own code travels as contractunicode.
 */
const atWork = ({ engagements: [{ auntie, stime }], customer, ...contract }: Contract) => ({
  unicode: auntie.unicode,
  username: auntie.username,
  customerid: customer.unicode,
  customername: customer.username,
  contractunicode: contract.unicode,
  contractcode: contract.contractcode,
  employname: contract.employname,
  truename: contract.truename,
  birthday: auntie.birthday,
  auntiestime: stime,
})

export const endpoints: Endpoints<Session> = {
  'auntie/auntielist': (
    request: Query<typeof auntieFilters> & Paging & { minetype?: number },
    session,
  ) => {
    // Paging and tab are split off so that only real filter fields reach the query.
    const { page, limit, minetype, ...asked } = request
    const { unicode } = session.user
    const all = aunties(session)
    // The summary counts these lists before the filters apply, so its numbers stay the same while
    // a search narrows the rows.
    const my = all.filter(auntie => auntie.creator.unicode === unicode)
    const favorite = all.filter(auntie => auntie.favorites.includes(unicode))
    // 1 selects the aunties the user created, 2 the favourites; any other value, or none, selects
    // all.
    const tab = minetype === 1 ? my : minetype === 2 ? favorite : all
    const { total, list } = paged(query(tab, auntieFilters, asked), { page, limit })
    return {
      total,
      list: list.map(auntie => listed(auntie, session)),
      summary: { all: all.length, favorite: favorite.length, my: my.length },
    }
  },

  'auntie/setauntiestatus': (
    request: ByCode & { auntiestatus: number; comment?: string },
    session,
  ) => setStatus(auntieOf(request, session), request.auntiestatus, request.comment, session),

  'auntie/seturgentstatus': (request: ByCode & { urgentstatus: number }, session) => {
    const { urgentstatus } = request
    const content = `修改紧急状态：${urgencies.get(urgentstatus)}`
    return change(auntieOf(request, session), { urgentstatus }, content, session)
  },

  'auntie/setshowmobile': (request: ByCode & { showmobile: number }, session) => {
    const { showmobile } = request
    const content = showmobile ? '在微网站显示' : '在微网站隐藏'
    return change(auntieOf(request, session), { showmobile }, content, session)
  },

  'auntie/favorite': (request: ByCode & { type: number }, session) => {
    const auntie = auntieOf(request, session)
    // The user's code is taken out first in either case, so marking a favourite twice does not
    // list it twice. This bypasses change(), so neither the log nor the update time is touched.
    const others = auntie.favorites.filter(code => code !== session.user.unicode)
    auntie.favorites = request.type ? [...others, session.user.unicode] : others
    return {}
  },

  'auntie/delauntie': (request: ByCode, session) => {
    // The rights are checked before anything is looked up or removed.
    requireAdministrator(session)
    // The object is held before the removals because all three compare by identity. Comments and
    // contracts point to the auntie itself, and a contract goes when she is in its first
    // engagement.
    const deleted = auntieOf(request, session)
    remove(comments(session), comment => comment.auntie === deleted)
    remove(aunties(session), auntie => auntie === deleted)
    remove(contracts(session), contract => contract.engagements[0].auntie === deleted)
    return {}
  },

  'auntie/getRemark': (request: ByCode, session) => ({
    remark: auntieOf(request, session).interalcomment,
  }),

  'auntie/loglist': (request: ByCode, session) => paged(auntieOf(request, session).log),

  'auntie/sharehistory': (request: ByCode, session) => {
    // The auntie found is not used; the answer is just a new number, as text.
    auntieOf(request, session)
    return { historyid: String(nextNumber()) }
  },

  'auntie/birthlist': ({ day = 7, ...paging }: Paging & { day?: number }, session) => {
    // The limit is inclusive: with the default of 7, a birthday exactly 7 days away is listed.
    // Rows come from contracts, so an auntie with two running ones appears twice.
    const coming = runningContracts(session)
      .map(atWork)
      .filter(({ birthday }) => daysToBirthday(birthday) <= day)
      .sort((a, b) => daysToBirthday(a.birthday) - daysToBirthday(b.birthday))
    return paged(coming, paging)
  },

  'auntie/worktoday': (paging: Paging, session) =>
    paged(
      runningContracts(session)
        .map(atWork)
        .filter(({ auntiestime }) => auntiestime >= midnight() && auntiestime < midnight(1)),
      paging,
    ),
}
