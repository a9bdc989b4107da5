import type { ComponentType } from 'react'
import { dateRange } from '#/base/date-range'
import { push } from '#/common/navigator'
import { isAdminer, perfectSys, profileNotifier } from '#/common/profile-change-notifier'
import { profileUtils } from '#/common/profile-utils'
import type { RouteArguments, RouteName } from '#/common/route-arguments'
import { webAddress } from '#/common/web-address'
import { WorkOrderStatus } from '#/models/statuses'
import { showCustomerService } from './customer-service'
import { confirm } from './dialogs'
import { shareUrl } from './share/common-share-route'
import { vemoIcons } from './vemo-icons'

/** A feature of the app, as the home screen and the list of all features offer it. */
export interface Module {
  title: string
  icon: ComponentType<{ className?: string }>
  /** Of the icon, in CSS. */
  color: string
  open: () => unknown
  /** Whether the signed-in user gets to see it. */
  hasRight: () => boolean
}

const accent = 'var(--accent)'
const contrast = 'var(--body)'
const green = '#4caf50'
const red = '#f44336'
const orange = '#ff9800'
const orangeAccent = '#ffab40'
const blue = '#2196f3'
const indigoAccent = '#536dfe'
const purple = '#9c27b0'
const deepPurple = '#673ab7'
const pink = '#ff6975'

const isAdminerOfFullSet = () => perfectSys() && isAdminer()

/** The screens that open without arguments. */
type PlainRoute = {
  [N in RouteName]: undefined extends RouteArguments[N] ? N : never
}[RouteName]

function module(
  title: string,
  icon: keyof typeof vemoIcons,
  color: string,
  target: PlainRoute | (() => unknown),
  hasRight = () => true,
): Module {
  const open = typeof target === 'string' ? () => push(target) : target
  return { title, icon: vemoIcons[icon], color, open, hasRight }
}

const table = {
  '/auntie/all': module('全部阿姨', 'E700', green, '/aunties'),
  '/auntie/new': module('新录阿姨', 'E700', accent, newAuntie),
  '/auntie/3': module('岗前考核', 'E703', orangeAccent, '/aunties/exam'),
  '/auntie/4': module('面试管理', 'E704', green, '/interviews'),
  '/auntie/todayDuty': module('今日上岗', 'E705', red, '/aunties/todayduty'),
  '/auntie/6': module('自主登记', 'E706', accent, shareRegistration),
  '/auntie/7': module('阿姨回访', 'E707', purple, '/revisits/auntie'),
  '/auntie/8': module('评价记录', 'E708', indigoAccent, '/evaluations'),
  '/auntie/9': module('保险管理', 'EA01', green, openPolicyHistory, perfectSys),
  '/auntie/10': module('阿姨生日', 'E70A', indigoAccent, '/aunties/births'),
  '/auntie/11': module('阿姨黑名单', 'E70B', contrast, '/aunties/bannedlist'),

  '/customer/all': module('全部客户', 'E800', green, '/customers'),
  '/customer/new': module('新录客户', 'E800', accent, '/customers/new'),
  '/customer/videoInterview': module('视频面试', 'E803', orangeAccent, '/interviews/room'),
  '/customer/customerRevisit': module('售后回访', 'E707', red, '/revisits/customer'),
  '/customer/contracts': module('合同管理', 'E805', deepPurple, '/contracts'),
  '/customer/6': module('客户生日', 'E806', indigoAccent, '/customers/births'),
  '/customer/7': module('自主预约', 'E807', orangeAccent, shareRequirementForm),
  '/customer/8': module('短信营销', 'E808', contrast, '/sms', perfectSys),

  '/popularize/1': module('微网站', 'E901', green, '/microsite', perfectSys),
  '/popularize/poster': module('宣传海报', 'E902', accent, '/posters'),
  '/popularize/article': module('宣传文章', 'E904', green, '/articles'),
  '/popularize/train': module('在线培训', 'E907', pink, '/trains', perfectSys),

  '/additional/buyInsurance': module('雇主保险', 'EA01', green, '/insurances', perfectSys),
  '/additional/health': module('阿姨体检', 'EA02', blue, '/health', perfectSys),
  '/additional/3': module('信用查询', 'EA03', green, '/aunties/credits'),
  '/additional/4': module('技能证书', 'EA04', pink, '/certificates', perfectSys),

  '/store/1': module('业务统计', 'EB01', orange, '/boss/statistics'),
  '/store/5': module('公司设置', 'EB05', deepPurple, '/settings/company', isAdminer),
  '/store/4': module('门店设置', 'EB04', green, '/settings/store', isAdminer),
  '/store/3': module('员工设置', 'EB03', deepPurple, '/settings/staff', isAdminer),
  '/store/2': module('门店流水', 'EB02', red, '/finances/store'),
  '/store/6': module('禾米帐户', 'EB06', accent, '/wallet', isAdminerOfFullSet),
  '/store/7': module('个人设置', 'EB07', green, '/settings/profile'),
  '/store/8': module('修改密码', 'EB08', red, '/settings/password'),
  '/store/customerService': module('专属售后', 'E611', contrast, showCustomerService),
  '/store/10': module('关于我们', 'E610', contrast, '/aboutus'),
  '/store/11': module('退出登录', 'E879', accent, signOut),

  '/_topbar/recommend': module('紧急推荐', 'E606', blue, '/recommend'),
  '/_topbar/money': module('收付款', 'E607', green, '/finances/pay'),
  '/_topbar/warning': module('异常客户', 'E608', red, '/customers/complaints'),
  '/_topbar/unions': module('联盟圈', 'E617', green, '/union'),

  // Short ways of the cleaning companies' home screen, in no group that is listed.
  '/_hide/hide1': module('新录客户', 'E800', green, '/orders/new'),
  '/_hide/hide2': module('代客下单', 'EC00', accent, () => push('/orders', { index: 3 })),
  '/_hide/hide3': module('待派订单', 'E619', green, openUnassignedOrders),
  '/_hide/hide4': module('今日预约', 'E618', accent, openOrdersOfToday),
  '/_hide/hide5': module('排班记录', 'E61A', green, () => push('/orders', { index: 1 })),

  '/': module('全部功能', 'E6FF', accent, '/all'),
} satisfies Record<string, Module>

export type ModuleCode = keyof typeof table

export const modules: Record<ModuleCode, Module> = table

/** The features whose code begins with that of a group, such as "/auntie". */
export function modulesOf(group: string): Module[] {
  return Object.entries(modules)
    .filter(([code]) => code.startsWith(`${group}/`))
    .map(([, module]) => module)
}

async function newAuntie() {
  const unicode = await push('/aunties/new')
  if (unicode) await push('/aunties/edit', { unicode, index: 1 })
}

function openPolicyHistory() {
  return push('/insurances', { index: 1 })
}

function openUnassignedOrders() {
  return push('/orders', { index: 0, workOrders: { status: WorkOrderStatus.unassigned } })
}

function openOrdersOfToday() {
  const today = new Date()
  return push('/orders', { index: 0, workOrders: { dateRange: dateRange(today, today) } })
}

/** The link under which aunties enter themselves. */
function shareRegistration() {
  const { company, user } = profileNotifier
  return shareLink(
    '填写简历找工作',
    '推荐大家加入这个家政公司，工作多，工资高。',
    webAddress('/webapp/#/join', user?.unicode, company?.code),
  )
}

/** The link under which customers say whom they need. */
function shareRequirementForm() {
  const { company, user } = profileNotifier
  return shareLink(
    `需求登记表(${company?.name ?? ''})`,
    '您好，请填写您的用人需求。我们将尽快为您挑选合适的服务人员。',
    webAddress('/webapp/#/contact', company?.code, user?.unicode, '1007'),
  )
}

function shareLink(wxTitle: string, wxDescription: string, wxUrl: string) {
  return shareUrl({
    actions: ['session', 'timeline', 'sms', 'clipboard'],
    smsContent: wxDescription + wxUrl,
    wxTitle,
    wxDescription,
    wxUrl,
    wxUrlImage: profileNotifier.company?.logoimg,
  })
}

async function signOut() {
  if (await confirm('确认是否退出?')) profileUtils.onLogout()
}
