/*
 * Answers the requests that list aunties, change single properties of them, delete them, or show
 * who has a birthday soon or starts work today. Handlers find the auntie by code within the
 * session and leave logged edits to changeAuntie() and setStatus(), answering with an empty object
 * themselves. The two overviews start from running contracts instead of aunties, and atWork()
 * flattens each contract into a row.
 */
import { ageOf, daysToBirthday } from '../../base/birthdays'
import { nextNumber } from '../../base/memory'
import type { Paging } from '../../base/paging'
import { paged } from '../../base/paging'
import { remove } from '../../base/rows'
import { midnight } from '../../base/time'
import { changeAuntie, setStatus } from '../../data/aunties/auntie-changes'
import { auntieFilters } from '../../data/aunties/auntie-filters'
import { type Auntie, auntieOf, aunties } from '../../data/aunties/aunties'
import { comments } from '../../data/aunties/comments'
import { requireAdministrator } from '../../data/company/rights'
import { type Contract, contracts, runningContracts } from '../../data/money/contracts'
import { jobNames } from '../../data/orders/jobs'
import { areaName } from '../../data/reference/areas'
import { listedPerson, type Query, query, urgencies } from '../../data/register'
import type { ByCode, Endpoints, Session } from '../../endpoint'

/**
 * Job and area codes are turned into names here, so a row can be shown as it is. The fields of
 * listedPerson() come last and win over any of the same name.
 */
const listed = (auntie: Auntie, session: Session) => ({
  unicode: auntie.unicode,
  usercode: auntie.usercode,
  username: auntie.username,
  cardid: auntie.cardid,
  avatar: auntie.avatar,
  avatarshow: session.file(auntie.avatar),
  employ: jobNames(session, auntie.employ).join(','),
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
 * Only the first engagement counts, and a contract without one would fail in this destructuring.
 * Its stime becomes auntiestime, which the list of today's work compares with the bounds of the
 * day: from midnight on, and before the next.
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
    // What remains in asked goes to the query as filters, so a new parameter that is not a filter
    // has to be split off here too.
    const { page, limit, minetype, ...asked } = request
    const { unicode } = session.user
    const all = aunties(session)
    // The tabs overlap: an auntie whom the user both created and marked counts in my and in
    // favorite, so the two need not add up to all.
    const my = all.filter(auntie => auntie.creator.unicode === unicode)
    const favorite = all.filter(auntie => auntie.favorites.includes(unicode))
    // The tab is chosen before the query, so the filters search only within it.
    const tab = minetype === 1 ? my : minetype === 2 ? favorite : all
    const found = query(tab, auntieFilters, asked)
    // The mapper is handed to paged() together with the page, while the summary is counted from
    // the unfiltered lists.
    return {
      ...paged(found, { page, limit }, auntie => listed(auntie, session)),
      summary: { all: all.length, favorite: favorite.length, my: my.length },
    }
  },

  'auntie/setauntiestatus': (
    request: ByCode & { auntiestatus: number; comment?: string },
    session,
  ) => {
    // A missing comment becomes an empty text, so setStatus() is not handed undefined as the
    // reason.
    setStatus(
      auntieOf(session, request.unicode),
      request.auntiestatus,
      request.comment ?? '',
      session,
    )
    return {}
  },

  'auntie/seturgentstatus': (request: ByCode & { urgentstatus: number }, session) => {
    const { urgentstatus } = request
    // The text takes the name of the new urgency, not its number, so the entry can be read without
    // the table.
    const content = `修改紧急状态：${urgencies.get(urgentstatus)}`
    changeAuntie(auntieOf(session, request.unicode), { urgentstatus }, content, session)
    return {}
  },

  'auntie/setshowmobile': (request: ByCode & { showmobile: number }, session) => {
    const { showmobile } = request
    // 0 stands for hidden, any other number for shown; the number itself is stored as it was sent.
    const content = showmobile ? '在微网站显示' : '在微网站隐藏'
    changeAuntie(auntieOf(session, request.unicode), { showmobile }, content, session)
    return {}
  },

  'auntie/favorite': (request: ByCode & { type: number }, session) => {
    const auntie = auntieOf(session, request.unicode)
    // Removing the code first makes the request repeatable: type 1 sent twice leaves one entry,
    // and type 0 for an auntie who was not marked changes nothing. The list is replaced directly,
    // without changeAuntie().
    const others = auntie.favorites.filter(code => code !== session.user.unicode)
    auntie.favorites = request.type ? [...others, session.user.unicode] : others
    return {}
  },

  'auntie/delauntie': (request: ByCode, session) => {
    // Has to stay first: the removals below take effect one by one and nothing here restores them.
    requireAdministrator(session)
    // The removals compare with this very object, so it must be fetched while the auntie is still
    // in the collection. Her comments and the contracts with her in the first engagement go too,
    // as they hold a reference to her.
    const deleted = auntieOf(session, request.unicode)
    remove(comments(session), comment => comment.auntie === deleted)
    remove(aunties(session), auntie => auntie === deleted)
    remove(contracts(session), contract => contract.engagements[0].auntie === deleted)
    return {}
  },

  'auntie/getRemark': (request: ByCode, session) => ({
    remark: auntieOf(session, request.unicode).interalcomment,
  }),

  'auntie/loglist': (request: ByCode, session) => paged(auntieOf(session, request.unicode).log),

  'auntie/sharehistory': (request: ByCode, session) => {
    auntieOf(session, request.unicode)
    // The number is only given out; this handler keeps no record under it.
    return { historyid: String(nextNumber()) }
  },

  'auntie/birthlist': ({ day = 7, ...paging }: Paging & { day?: number }, session) => {
    // day is split off from the paging and defaults to 7, with the seventh day included. The
    // nearest birthday comes first, and sorting works on the mapped copy, so the order of the
    // contracts is not disturbed.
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
