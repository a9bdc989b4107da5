/*
 * Hands out phone numbers one at a time against a daily quota, and lists who looked at which. A
 * request passes through phoneOf, which finds the person and the number, then through the quota
 * and the check for an empty number. Only a view that passes both is recorded, so a refusal adds
 * nothing to the log.
 */
import { paged } from '../../base/paging'
import { Refusal } from '../../base/refusal'
import { find } from '../../base/rows'
import { inDays, now } from '../../base/time'
import { auntieOf } from '../../data/aunties/aunties'
import { phoneViews, viewedToday } from '../../data/company/phone-views'
import { addressOf } from '../../data/customers/addresses'
import { customerOf } from '../../data/customers/customers'
import type { Endpoints, Session } from '../../endpoint'

type PhoneRequest = Record<'usertype' | 'urgent' | 'familyid' | 'addressid', number> & {
  usercode: string
}

/** A relative's number counts as the auntie's, and that of an address as the customer's. */
function phoneOf(
  { usertype, usercode, urgent, familyid, addressid }: PhoneRequest,
  session: Session,
) {
  // Applies to a person's own numbers only; relatives and addresses have a single number.
  const own = urgent ? 'urgentmobile' : 'mobile'
  if (usertype === 0 || usertype === 2) {
    const person = auntieOf(session, usercode)
    // Here usertype is 0 or 2: 0 takes the auntie's own number, 2 that of the relative with this
    // familyid.
    const phone = usertype ? find(person.family, ({ id }) => id === familyid).mobile : person[own]
    return { viewtype: 0, person, phone }
  }
  const person = customerOf(session, usercode)
  // Type 3 reads the contact number of an address, and any other value that gets here the
  // customer's own.
  const phone =
    usertype === 3 ? addressOf(session, person, addressid).place.contactmobile : person[own]
  return { viewtype: 1, person, phone }
}

export const endpoints: Endpoints<Session> = {
  'baseinfo/phoneview': (request: PhoneRequest, session) => {
    const { viewtype, person, phone } = phoneOf(request, session)
    const { user: viewer } = session
    // Aunties (viewtype 0) and customers (viewtype 1) have separate quotas.
    const quota = viewtype ? viewer.customernum : viewer.ayinum
    // With a quota of 5, a count of 4 still passes and a count of 5 is refused.
    if (viewedToday(session, viewer, viewtype) >= quota) {
      throw new Refusal('今日可查看的电话数已用完')
    }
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
}
