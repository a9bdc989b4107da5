/*
 * Lists the staff with their stores and, beside each daily quota for phone numbers, how much of it
 * is used. Keywords and user type narrow the list together.
 */
import { phoneViews } from '../data/phone-views'
import { roles, staffOf, type User } from '../data/staff'
import { stores } from '../data/stores'
import { type Endpoints, paged, type Session } from '../endpoint'
import { midnight } from '../time'

export const endpoints: Endpoints<Session> = {
  'company/adminlist': (request: { keywords?: string; usertype?: number }, session) => {
    // Empty keywords match everybody, since every text includes the empty one. A `usertype` of 1
    // selects workers, 0 all others.
    const { keywords = '', usertype } = request
    // Built once for all rows; a user whose store is not in it gets an undefined name.
    const storeNames = new Map(stores(session).map(store => [store.id, store.storename]))
    // Counts views since midnight, type 0 for aunties and 1 for customers; the viewer is compared
    // by identity.
    const viewedToday = (viewtype: number, viewer: User) =>
      phoneViews(session).filter(
        view =>
          view.viewtype === viewtype && view.viewer === viewer && view.createtime >= midnight(),
      ).length
    return paged(
      staffOf(session)
        .filter(user => user.truename.includes(keywords) || user.mobile.includes(keywords))
        .filter(
          user => usertype === undefined || usertype === Number(user.masterstatus === roles.worker),
        )
        .map(user => ({
          unicode: user.unicode,
          truename: user.truename,
          mobile: user.mobile,
          storeid: user.storeid,
          storename: storeNames.get(user.storeid),
          logintime: user.logintime,
          createtime: user.createtime,
          status: user.status,
          masterstatus: user.masterstatus,
          ayinum: user.ayinum,
          ayiusecount: viewedToday(0, user),
          customernum: user.customernum,
          customerusecount: viewedToday(1, user),
          bindweixin: user.bindweixin,
        })),
    )
  },
}
