/*
 * Serves the lists that forms draw on, such as areas, skills, tags and sources, and controls who
 * sees a phone number. The area list needs only a `Caller`, everything else a `Session`. Adding an
 * entry whose name is already there returns the existing code. Viewing a number resolves the
 * person, checks the daily quota and then adds a row to `phoneViews`, which `phonelist` reports.
 */
import { nextNumber } from '../base/memory'
import { paged } from '../base/paging'
import { Refusal } from '../base/refusal'
import { find, findOrAdd, remove } from '../base/rows'
import { inDays, now } from '../base/time'
import { auntieOf } from '../data/aunties/aunties'
import { phoneViews, viewedToday } from '../data/company/phone-views'
import { addressOf } from '../data/customers/addresses'
import { sources, tags } from '../data/customers/customer-marks'
import { customerOf } from '../data/customers/customers'
import { advertisements } from '../data/promotion/advertisements'
import { areaOfCard, areas } from '../data/reference/areas'
import { basics } from '../data/reference/basics'
import { skills } from '../data/reference/skills'
import type { Caller, Endpoints, Session } from '../endpoint'

/**
 * `usertype` 0 means an auntie, 2 a relative of hers, 3 an address of a customer; any other value
 * means the customer.
 */
type PhoneRequest = Record<'usertype' | 'urgent' | 'familyid' | 'addressid', number> & {
  usercode: string
}

/** A relative's number counts as the auntie's, and that of an address as the customer's. */
function phoneOf(
  { usertype, usercode, urgent, familyid, addressid }: PhoneRequest,
  session: Session,
) {
  // Picks between the person's own two numbers; it has no effect for relatives and addresses.
  const own = urgent ? 'urgentmobile' : 'mobile'
  if (usertype === 0 || usertype === 2) {
    const person = auntieOf(session, usercode)
    // The relative is searched within this auntie's family only, and the auntie remains the person
    // who is recorded.
    const phone = usertype ? find(person.family, ({ id }) => id === familyid).mobile : person[own]
    return { viewtype: 0, person, phone }
  }
  const person = customerOf(session, usercode)
  const phone =
    usertype === 3 ? addressOf(session, person, addressid).place.contactmobile : person[own]
  return { viewtype: 1, person, phone }
}

export const openEndpoints: Endpoints<Caller> = {
  'baseinfo/getarealist': ({ parentid }: { parentid: number }) => ({
    list: areas
      .filter(area => area.parentid === parentid)
      .map(({ id, name, type }) => ({ id, name, type })),
  }),
}

export const endpoints: Endpoints<Session> = {
  'baseinfo/index': () => basics,

  'baseinfo/getareabycardid': ({ cardid }: { cardid: string }) => {
    const area = areaOfCard(cardid)
    // An area without a `provinceid` means that the number led to no known province.
    if (!area.provinceid) throw new Refusal('身份证号码不正确')
    return area
  },

  'baseinfo/getareaidbyname': ({ parentid, name }: { parentid?: number; name: string }) => {
    // The first two of six digits name the province: 510623 gives 51. A `parentid` therefore
    // limits the search to its whole province, not to its direct children.
    const province = (id: number) => Math.floor(id / 10000)
    const area = areas.find(
      area => area.name === name && (!parentid || province(area.id) === province(parentid)),
    )
    // An unknown name is not refused but answered with 0.
    return { id: area?.id ?? 0 }
  },

  'baseinfo/skill': (_, session) => paged(skills(session)),

  'baseinfo/skilladd': (request: { skillname: string; groupcode?: string }, session) => {
    const { skillname, groupcode = '' } = request
    // The name must match within the same group; in another group it becomes a skill of its own.
    // New skills get `sysdata` 0, which allows deleting them later.
    const { skillcode } = findOrAdd(
      skills(session),
      skill => skill.skillname === skillname && skill.groupcode === groupcode,
      () => ({ skillcode: `S${nextNumber()}`, skillname, sortid: 0, sysdata: 0, groupcode }),
    )
    return { skillcode }
  },

  'baseinfo/skilldel': ({ code }: { code: string }, session) => {
    const isIt = (skill: { skillcode: string }) => skill.skillcode === code
    // Looked up before the removal, because skills with a nonzero `sysdata` must stay.
    if (find(skills(session), isIt).sysdata) throw new Refusal('系统技能不能删除')
    remove(skills(session), isIt)
    return {}
  },

  'baseinfo/taglist': (_, session) => paged(tags(session)),

  'baseinfo/tagadd': ({ tagname }: { tagname: string }, session) => {
    // A number is drawn only for a name not yet in the list.
    const { code } = findOrAdd(
      tags(session),
      tag => tag.tagname === tagname,
      () => ({ code: String(nextNumber()), tagname, sysdata: 0 }),
    )
    return { code }
  },

  'baseinfo/sourcelist': (_, session) => paged(sources(session)),

  'baseinfo/sourceadd': ({ sourcename }: { sourcename: string }, session) => {
    const { sourcecode } = findOrAdd(
      sources(session),
      source => source.sourcename === sourcename,
      () => ({ sourcecode: String(nextNumber()), sourcename, sysdata: 0 }),
    )
    return { sourcecode }
  },

  'baseinfo/phoneview': (request: PhoneRequest, session) => {
    const { viewtype, person, phone } = phoneOf(request, session)
    const { user: viewer } = session
    // Aunties and customers have separate quotas. With a quota of 5 the sixth view of the day is
    // refused, and with 0 the first.
    const quota = viewtype ? viewer.customernum : viewer.ayinum
    if (viewedToday(session, viewer, viewtype) >= quota) {
      throw new Refusal('今日可查看的电话数已用完')
    }
    // Comes before the recording, so a missing number is not logged as a view.
    if (!phone) throw new Refusal('未录入电话号码')
    phoneViews(session).unshift({ viewtype, person, viewer, createtime: now() })
    return { phone }
  },

  'baseinfo/phonelist': (request: { starttime?: string; endtime?: string }, session) =>
    paged(
      phoneViews(session)
        .filter(view => inDays(view.createtime, request.starttime, request.endtime))
        .map(({ person, viewer, ...view }) => ({
          ...view,
          unicode: person.unicode,
          usercode: person.usercode,
          username: person.username,
          viewstatus: 1,
          truename: viewer.truename,
        })),
    ),

  'baseinfo/indexad': (_, session) =>
    paged(
      advertisements(session).map(({ icon, page, ...texts }) => ({
        ...texts,
        img: session.file(`icons/${icon}.svg`),
        url: page && `${session.origin}/html/${page}`,
      })),
    ),
}
