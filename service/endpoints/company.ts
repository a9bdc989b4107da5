import { roles, users } from '../data/staff'
import { stores } from '../data/stores'
import { type Endpoints, paged, type Session } from '../endpoint'

export const companyEndpoints: Endpoints<Session> = {
  'company/storelist': (_, session) =>
    paged(
      stores(session).map(store => ({
        ...store,
        usercount: users().filter(user => user.storeid === store.id && user.status !== 2).length,
      })),
    ),

  'company/adminlist': (request: { keywords?: string; usertype?: number }, { company }) => {
    const { keywords = '', usertype } = request
    const storeNames = new Map(stores({ company }).map(store => [store.id, store.storename]))
    return paged(
      users()
        .filter(user => user.companycode === company.companycode)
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
          ayiusecount: 0,
          customernum: user.customernum,
          customerusecount: 0,
          bindweixin: user.bindweixin,
        })),
    )
  },
}
