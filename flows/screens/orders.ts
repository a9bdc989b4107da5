import { feature, type Step } from '../support/way'
import { byPull, ofCleaningCompany } from './screen'

const unpaidOrder: Step[] = [/^订单管理/, /^购买时间/]
const visit: Step[] = [/^预约管理/, /^\d\d-\d\d 周/]
const openVisit: Step[] = ['待派订单', /^\d\d-\d\d 周/]
const customer: Step[] = ['代客下单', /余额：/]
const catalogue: Step[] = [...feature('公司设置'), '服务项目']

/** Selling, dispatching, and the customers who buy. */
export const orders = ofCleaningCompany({
  '/orders': { way: [/^预约管理/], loads: 'serviceorder/servicelist', shows: /^\d\d-\d\d 周/ },
  '/orders: schedule': { way: [/^排班管理/], loads: 'serviceorder/schedule', shows: '刘桂芳' },
  '/orders: sale orders': {
    way: [/^订单管理/],
    loads: 'serviceorder/orderlist',
    shows: '购买时间',
  },
  '/orders: customers': { way: ['代客下单'], loads: 'customer/listforservice', shows: '余额：' },

  '/orders/new': { way: ['新录客户'], shows: '购买金额(元)' },
  '/orders/new: job': {
    way: ['新录客户', /^服务项目/],
    loads: 'employ/employlist',
    shows: '保洁月卡',
  },
  '/orders/new: customer': {
    way: ['新录客户', '查找客户', front => front.getByLabel('联系电话').fill('154')],
    loads: 'customer/listforservice',
    shows: /154\*/,
  },

  '/orders/details': { way: unpaidOrder, loads: 'serviceorder/detail', shows: '收钱' },
  '/orders/details: charge': {
    way: [...unpaidOrder, '收钱'],
    loads: 'finance/accountliststore',
    shows: '支付金额',
  },
  '/orders/details: more data': { way: [...unpaidOrder, '编辑附加信息'], shows: '渠道编号' },
  '/orders/details: note': {
    way: [...unpaidOrder, /^售后备注/],
    loads: 'serviceorder/detail',
    shows: '售后备注',
  },
  '/orders/details: rule': { way: [...unpaidOrder, '新建自动预约'], shows: '服务人员' },

  '/orders/appointments': {
    way: [/^订单管理/, front => front.getByRole('button', { name: '预约记录' }).first()],
    loads: 'serviceorder/servicelist',
    shows: '待派单(0)',
  },
  '/orders/appointments/new': {
    way: [/^订单管理/, '新建预约'],
    loads: 'serviceorder/detail',
    shows: '服务时间',
  },
  '/orders/appointments/new: addresses': {
    way: [/^订单管理/, '新建预约', /号/],
    loads: 'customer/addresslist',
    shows: '默认',
  },
  '/orders/appointments/details': {
    way: visit,
    loads: 'serviceorder/serviceorderdetail',
    shows: '服务提醒',
  },
  '/orders/appointments/details: workers': {
    way: [...openVisit, '派单'],
    loads: 'serviceorder/schedule',
    shows: '刘桂芳',
  },
  '/orders/appointments/details: commissions': {
    way: [...openVisit, '派单', '刘桂芳', '下一步'],
    shows: '设置提成',
  },
  '/location/view': {
    way: [
      ...openVisit,
      '派单',
      '刘桂芳',
      '下一步',
      '确认',
      '点击确认收到',
      '确认',
      '确认收到的位置',
    ],
    shows: front => front.getByRole('application', { name: '地图' }),
  },

  '/orders/customer': { way: customer, loads: 'customer/detailforservice', shows: '消费情况' },
  '/orders/customer: top-up': { way: [...customer, '余额充值'], shows: '本金' },
  '/orders/customer: balance': {
    way: [...customer, /^余额\(元\)/],
    loads: 'customer/financelist',
    shows: '550',
  },
  '/orders/customer: addresses': {
    way: [...customer, '地址簿'],
    loads: 'customer/addresslist',
    shows: '默认',
  },
  '/orders/customer: new address': { way: [...customer, '地址簿', /地址$/], shows: '联系人' },

  '/orders/jobs': { way: catalogue, loads: 'employ/employlist', retry: byPull, shows: '育婴师' },
  '/orders/jobs/new': { way: [...catalogue, '添加服务项目'], shows: '项目名称' },
  '/orders/jobs/new: icons': {
    way: [...catalogue, '添加服务项目', /^项目图标/],
    loads: 'employ/employimgs',
    shows: /图标/,
  },
  '/orders/jobs/edit': {
    way: [...catalogue, /^月嫂 家政/],
    loads: 'employ/employinfo',
    shows: '项目名称',
  },
})
