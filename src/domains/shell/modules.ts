import { dateRange } from '#/base/dates/date-range'
import { palette } from '#/base/palette'
import { type Arguments, push } from '#/common/navigation/navigator'
import type { PlainRouteName } from '#/common/navigation/route-types'
import { mayOpen } from '#/common/session/route-rights'
import { WorkOrderStatus } from '#/models/values/statuses'
import type { IconComponent } from '#/widgets/icons/icon-component'
import { showCustomerService } from './customer-service'
import { featureIcons } from './feature-icons'
import { shareRegistration, shareRequirementForm } from './self-service-links'
import { signOut } from './sign-out'

/** A feature of the app, as the home screen and the list of all features offer it. */
export interface Module {
  title: string
  icon: IconComponent
  /** Of the icon, in CSS. */
  color: string
  open: () => unknown
  /** Whether the signed-in user gets to see it. */
  hasRight: () => boolean
}

const accent = 'var(--accent)'
const contrast = 'var(--body)'
const { red, pink, orange, orangeAccent, green, blue, indigoAccent, purple, deepPurple } = palette

/** `target` is a screen, with the arguments it opens with, or something else to do. */
function module<N extends PlainRouteName>(
  title: string,
  icon: keyof typeof featureIcons,
  color: string,
  target: N | (() => unknown),
  ...args: Arguments<N>
): Module {
  const common = { title, icon: featureIcons[icon], color }
  return typeof target === 'string'
    ? { ...common, open: () => push(target, ...args), hasRight: () => mayOpen(target) }
    : { ...common, open: target, hasRight: () => true }
}

const table = {
  '/auntie/all': module('全部阿姨', 'aunties', green, '/aunties'),
  '/auntie/new': module('新录阿姨', 'aunties', accent, newAuntie),
  '/auntie/3': module('岗前考核', 'exams', orangeAccent, '/aunties/exam'),
  '/auntie/4': module('面试管理', 'interviews', green, '/interviews'),
  '/auntie/todayDuty': module('今日上岗', 'todayDuty', red, '/aunties/todayduty'),
  '/auntie/6': module('自主登记', 'selfRegistration', accent, shareRegistration),
  '/auntie/7': module('阿姨回访', 'revisits', purple, '/revisits/auntie'),
  '/auntie/8': module('评价记录', 'evaluations', indigoAccent, '/evaluations'),
  '/auntie/9': module('保险管理', 'insurance', green, '/insurances', { index: 1 }),
  '/auntie/10': module('阿姨生日', 'auntieBirths', indigoAccent, '/aunties/births'),
  '/auntie/11': module('阿姨黑名单', 'banned', contrast, '/aunties/bannedlist'),

  '/customer/all': module('全部客户', 'customers', green, '/customers'),
  '/customer/new': module('新录客户', 'customers', accent, '/customers/new'),
  '/customer/videoInterview': module(
    '视频面试',
    'videoInterview',
    orangeAccent,
    '/interviews/room',
  ),
  '/customer/customerRevisit': module('售后回访', 'revisits', red, '/revisits/customer'),
  '/customer/contracts': module('合同管理', 'contracts', deepPurple, '/contracts'),
  '/customer/6': module('客户生日', 'customerBirths', indigoAccent, '/customers/births'),
  '/customer/7': module('自主预约', 'selfBooking', orangeAccent, shareRequirementForm),
  '/customer/8': module('短信营销', 'sms', contrast, '/sms'),

  '/popularize/1': module('微网站', 'microSite', green, '/microsite'),
  '/popularize/poster': module('宣传海报', 'posters', accent, '/posters'),
  '/popularize/article': module('宣传文章', 'articles', green, '/articles'),
  '/popularize/train': module('在线培训', 'trains', pink, '/trains'),

  '/additional/buyInsurance': module('雇主保险', 'insurance', green, '/insurances'),
  '/additional/health': module('阿姨体检', 'health', blue, '/health'),
  '/additional/3': module('信用查询', 'credits', green, '/aunties/credits'),
  '/additional/4': module('技能证书', 'certificates', pink, '/certificates'),

  '/store/1': module('业务统计', 'statistics', orange, '/boss/statistics'),
  '/store/5': module('公司设置', 'company', deepPurple, '/settings/company'),
  '/store/4': module('门店设置', 'stores', green, '/settings/store'),
  '/store/3': module('员工设置', 'staff', deepPurple, '/settings/staff'),
  '/store/2': module('门店流水', 'ledger', red, '/finances/store'),
  '/store/6': module('禾米帐户', 'wallet', accent, '/wallet'),
  '/store/7': module('个人设置', 'profile', green, '/settings/profile'),
  '/store/8': module('修改密码', 'password', red, '/settings/password'),
  '/store/customerService': module('专属售后', 'customerService', contrast, showCustomerService),
  '/store/10': module('关于我们', 'about', contrast, '/aboutus'),
  '/store/11': module('退出登录', 'signOut', accent, signOut),

  '/_topbar/recommend': module('紧急推荐', 'recommend', blue, '/recommend'),
  '/_topbar/money': module('收付款', 'payments', green, '/finances/pay'),
  '/_topbar/warning': module('异常客户', 'complaints', red, '/customers/complaints'),
  '/_topbar/unions': module('联盟圈', 'unions', green, '/union'),

  // Short ways of the cleaning companies' home screen, in no group that is listed.
  '/_hide/hide1': module('新录客户', 'customers', green, '/orders/new'),
  '/_hide/hide2': module('代客下单', 'orders', accent, '/orders', { index: 3 }),
  '/_hide/hide3': module('待派订单', 'dispatch', green, openUnassignedOrders),
  '/_hide/hide4': module('今日预约', 'ordersOfToday', accent, openOrdersOfToday),
  '/_hide/hide5': module('排班记录', 'schedule', green, '/orders', { index: 1 }),

  '/': module('全部功能', 'allFeatures', accent, '/all'),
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

function openUnassignedOrders() {
  return push('/orders', { index: 0, workOrders: { status: WorkOrderStatus.unassigned } })
}

function openOrdersOfToday() {
  const today = new Date()
  return push('/orders', { index: 0, workOrders: { dateRange: dateRange(today, today) } })
}
