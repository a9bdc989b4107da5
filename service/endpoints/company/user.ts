/*
 * Handles accounts, from registration and login to profile, store switching and the login log. The
 * calls in openEndpoints need only a Caller, since they run before there is a session; the others
 * act on the session's user. Registration creates a company together with its first administrator.
 * Passwords are compared and stored as digests throughout.
 */
import { nextNumber } from '../../base/memory'
import type { Paging } from '../../base/paging'
import { paged } from '../../base/paging'
import { Refusal } from '../../base/refusal'
import { find } from '../../base/rows'
import { now } from '../../base/time'
import { checkCaptcha } from '../../data/company/captchas'
import { companies, newCompany } from '../../data/company/companies'
import { loginLogs } from '../../data/company/login-logs'
import { mayEnter, requireAdministrator } from '../../data/company/rights'
import {
  digest,
  memberOf,
  newUser,
  outwardMobile,
  roles,
  staffStatuses,
  tokenOf,
  type User,
  users,
} from '../../data/company/staff'
import { mainStoreId, storeName, storeOf } from '../../data/company/stores'
import type { Caller, Endpoints, Session } from '../../endpoint'

export const openEndpoints: Endpoints<Caller> = {
  'user/login': ({ username, password }: { username: string; password: string }, { device }) => {
    const user = users().find(user => user.mobile === username)
    // An unknown mobile and a wrong password give the same message, so the answer doesn't tell
    // which one failed. The status is looked at only after the password has matched.
    if (!user || user.passwordDigest !== digest(password)) throw new Refusal('账号或密码错误')
    if (user.status !== staffStatuses.enabled) throw new Refusal('该账号已停用，请联系管理员')
    // Set only after all checks, so failed attempts change neither this time nor the login log.
    user.logintime = now()
    loginLogs().unshift({
      unicode: user.unicode,
      brand: device,
      city: '本机',
      ip: '127.0.0.1',
      createtime: now(),
    })
    return { token: `${tokenOf(user)}.${Date.now()}` }
  },

  'user/register': (request: {
    companyname: string
    bossname: string
    mobile: string
    password: string
    captcha: string
    address?: string
  }) => {
    const { companyname, bossname, mobile, password, captcha, address = '' } = request
    if (!companyname || !bossname || !password) throw new Refusal('请填写完整的注册信息')
    // A mobile may belong to one user across all companies, because login searches by it alone.
    if (users().some(user => user.mobile === mobile)) throw new Refusal('该手机号码已注册')
    // Reached only once the form is complete and the mobile is free. The first argument keeps
    // codes for registering apart from those for a password reset.
    checkCaptcha('register', mobile, captcha)
    const companycode = `C${nextNumber()}`
    companies().push(newCompany(companycode, companyname, address))
    // The founder is made administrator here, a role that the staff endpoints refuse to hand out.
    // The companycode ties the user to the new company and its main store.
    const user = newUser(`U${nextNumber()}`, {
      companycode,
      storeid: mainStoreId(companycode),
      mobile,
      truename: bossname,
      masterstatus: roles.administrator,
    })
    users().push({ ...user, passwordDigest: digest(password) })
    return {}
  },

  'user/resetpwd': (request: { mobile: string; newpassword: string; captcha: string }) => {
    // Comes before the lookup, so the message about an unregistered mobile appears only after the
    // code has been accepted.
    checkCaptcha('resetpwd', request.mobile, request.captcha)
    const user = find(users(), user => user.mobile === request.mobile, '该手机号码尚未注册')
    user.passwordDigest = digest(request.newpassword)
    return {}
  },
}

export const endpoints: Endpoints<Session> = {
  'user/info': (_, session) => {
    const { user, file, origin } = session
    // The stored logo is taken out of the spread and goes back as logoimg, run through file like
    // the other images.
    const { logo, ...company } = session.company
    return {
      sysinfo: { fileurl: `${origin}/files/` },
      userinfo: {
        unicode: user.unicode,
        nickname: user.nickname,
        turename: user.truename,
        avatar: file(user.avatar),
        qrcode: file(user.qrcode),
        mobile: outwardMobile(user),
        storeid: user.storeid,
        storename: storeName(session, user.storeid),
        switchstoreid: user.switchstoreid,
        masterstatus: user.masterstatus,
      },
      companyinfo: {
        ...company,
        logoimg: file(logo),
        appstartimg: file(company.appstartimg),
        wx_share: { ...company.wx_share, interview_image: file(company.wx_share.interview_image) },
      },
    }
  },

  'user/userstores': (_, { user }) => ({ storelist: user.storelist }),

  'user/storeswitch': ({ storeid }: { storeid: number }, session) => {
    storeOf(session, storeid)
    // The store has to be found first and then be open to this user; the switch is written only
    // after both.
    if (!mayEnter(session, storeid)) throw new Refusal('您没有该门店的权限')
    session.user.switchstoreid = storeid
    return {}
  },

  'user/modifypwd': (request: { oldpassword: string; newpassword: string }, { user }) => {
    // Being logged in is not enough to change the password: the old one must match too.
    if (user.passwordDigest !== digest(request.oldpassword)) throw new Refusal('原密码错误')
    user.passwordDigest = digest(request.newpassword)
    return {}
  },

  'user/updateinfo': (
    { mobile, ...changes }: Partial<Pick<User, 'nickname' | 'mobile' | 'avatar' | 'qrcode'>>,
    { user, file },
  ) => {
    // The mobile is held back from this assignment because user.mobile is the login name.
    Object.assign(user, changes)
    // Goes to outwardmobile instead. Sending the login number itself clears that field, and
    // sending nothing leaves it as it is.
    if (mobile) user.outwardmobile = mobile === user.mobile ? '' : mobile
    return { avatar: file(user.avatar), qrcode: file(user.qrcode) }
  },

  'user/loginlog': ({ unicode, ...paging }: Paging & { unicode?: string }, session) => {
    const user = unicode ? memberOf(session, unicode) : session.user
    // Users may read their own log; anyone else's needs an administrator.
    if (user !== session.user) requireAdministrator(session)
    // Every row belongs to the same user, so unicode is dropped from the rows.
    return paged(
      loginLogs()
        .filter(log => log.unicode === user.unicode)
        .map(({ unicode: _, ...log }) => log),
      paging,
    )
  },

  'user/checkversion': () => ({
    update: 0,
    enforce: 0,
    curversion: '1.3.7',
    newversion: '1.3.7',
    downloadurl: '',
    packagesize: 0,
    upgradetext: '',
    createtime: now(),
  }),

  'user/aftersale': (_, { file }) => ({
    nickname: '客服小悦',
    qrcode: file('codes/aftersale.svg'),
    avatar: file('female/aftersale.png'),
    jobnumber: '0086',
    mobile: '4000000086',
  }),
}
