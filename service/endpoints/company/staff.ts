/*
 * Manages the staff of a company: listing, showing, adding and updating members. Both writes go
 * through check, which refuses bad input before anything is changed. The password travels apart
 * from the other fields and is stored only as a digest. An administrator can be edited here, but
 * neither created, demoted nor disabled.
 */
import { nextNumber } from '../../base/memory'
import { paged } from '../../base/paging'
import { Refusal } from '../../base/refusal'
import { viewedToday } from '../../data/company/phone-views'
import { requireAdministrator } from '../../data/company/rights'
import {
  digest,
  memberOf,
  newUser,
  roles,
  staffOf,
  staffStatuses,
  type User,
  users,
} from '../../data/company/staff'
import { storeName, storeOf } from '../../data/company/stores'
import type { Endpoints, Session } from '../../endpoint'

type Member = Pick<User, 'truename' | 'mobile' | 'storeid' | 'masterstatus' | 'status'> &
  Partial<
    Pick<User, 'nickname' | 'avatar' | 'qrcode' | 'cardid' | 'remarks' | 'ayinum' | 'customernum'>
  > & { password?: string }

/** `user` is who is being changed. */
function check(member: Member, session: Session, user?: User) {
  if (!member.truename || !member.mobile) throw new Refusal('请填写员工姓名和手机号码')
  // Searches all users rather than this company's staff, because login finds a user by mobile
  // alone. Skipping the user being changed lets them keep their own number.
  if (users().some(other => other !== user && other.mobile === member.mobile)) {
    throw new Refusal('该手机号码已被使用')
  }
  // Called for the lookup alone; the result is dropped.
  storeOf(session, member.storeid)
  const isAdministrator = user?.masterstatus === roles.administrator
  // Compares the role before and after, so it refuses both directions: a worker sent as
  // administrator, and an administrator sent as worker.
  if (isAdministrator !== (member.masterstatus === roles.administrator)) {
    throw new Refusal('不能增减管理员')
  }
  // A status left out counts as enabled, so an administrator can be saved without sending one.
  const { status = staffStatuses.enabled } = member
  if (isAdministrator && status !== staffStatuses.enabled) throw new Refusal('不能停用管理员')
}

export const endpoints: Endpoints<Session> = {
  'company/adminlist': (request: { keywords?: string; usertype?: number }, session) => {
    const { keywords = '', usertype } = request

    // A usertype of 1 selects workers and 0 everyone else. The use counts come from today's phone
    // views, 0 for aunties and 1 for customers, to be set beside the matching quotas.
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
          storename: storeName(session, user.storeid),
          logintime: user.logintime,
          createtime: user.createtime,
          status: user.status,
          masterstatus: user.masterstatus,
          ayinum: user.ayinum,
          ayiusecount: viewedToday(session, user, 0),
          customernum: user.customernum,
          customerusecount: viewedToday(session, user, 1),
          bindweixin: user.bindweixin,
        })),
    )
  },

  'company/admininfo': ({ unicode }: { unicode: string }, session) => {
    requireAdministrator(session)
    const user = memberOf(session, unicode)
    return {
      unicode,
      nickname: user.nickname,
      truename: user.truename,
      mobile: user.mobile,
      avatar: user.avatar,
      qrcode: user.qrcode,
      storeid: user.storeid,
      storename: storeName(session, user.storeid),
      cardid: user.cardid,
      remarks: user.remarks,
      status: user.status,
      masterstatus: user.masterstatus,
      ayinum: user.ayinum,
      customernum: user.customernum,
      bindweixin: user.bindweixin,
    }
  },

  'company/adminadd': ({ password, ...member }: Member, session) => {
    requireAdministrator(session)
    check(member, session)
    if (!password) throw new Refusal('请设置登录密码')
    const user = newUser(`U${nextNumber()}`, {
      ...member,
      companycode: session.company.companycode,
    })
    // The sent fields are spread again after newUser's result, so they win over its values and
    // over the blank qrcode.
    users().push({ ...user, qrcode: '', ...member, passwordDigest: digest(password) })
    return { unicode: user.unicode }
  },

  'company/adminupdateinfo': ({ password, ...member }: Member & { unicode: string }, session) => {
    requireAdministrator(session)
    const user = memberOf(session, member.unicode)
    check(member, session, user)
    // Who moves to another store leaves the old ones.
    if (member.storeid !== user.storeid && !user.storelist.includes(0)) {
      // Moving from store 3 to 5 turns a list of [3] into [5] and switches the user to 5 as well.
      // A list that contains 0 is left untouched.
      user.storelist = [member.storeid]
      user.switchstoreid = member.storeid
    }
    // Has to follow the store comparison, which needs the old storeid; assigned earlier, the two
    // would always be equal.
    Object.assign(user, member)
    // Without a password the old digest stays.
    if (password) user.passwordDigest = digest(password)
    return {}
  },
}
