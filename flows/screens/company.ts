import { feature } from '../support/way'
import type { Screens } from './screen'

const company = feature('公司设置')
const staff = feature('员工设置')
const stores = feature('门店设置')
const wallet = feature('禾米帐户')
const statistics = feature('业务统计')
const accounts = [...company, '设置资金帐户和收款二维码']

export const money = {
  '/finances/pay': { way: feature('收付款'), loads: 'finance/typelist', shows: '培训费' },
  '/finances/store': { way: feature('门店流水'), loads: 'finance/paylist', shows: /向客户|向阿姨/ },
  '/wallet': { way: wallet, loads: 'finance/zobopaylist', shows: /向客户|向阿姨/ },
  '/wallet: cash-out': {
    way: [...wallet, '提现'],
    loads: 'finance/cashoutaccountlist',
    shows: '招商银行',
  },
  '/wallet: accounts': {
    way: [...wallet, '提现', /^收款账户/],
    loads: 'finance/cashoutaccountlist',
    shows: '招商银行',
  },
  '/wallet: new account': { way: [...wallet, '提现', /^收款账户/, '新增提现账户'], shows: /银行/ },
  '/boss/statistics': { way: statistics, loads: 'statistics/customercount', shows: /^\d+$/ },
  '/boss/statistics: aunties': {
    way: [...statistics, '阿姨统计'],
    loads: 'statistics/auntiecount',
    shows: /^\d+$/,
  },
  '/boss/statistics: sales': {
    way: [...statistics, '销售统计'],
    loads: 'statistics/ordercount',
    shows: /\d/,
  },
  '/boss/statistics: commissions': {
    way: [...statistics, '服务提成'],
    loads: 'statistics/workercommission',
    shows: /\d/,
  },
} satisfies Screens

export const settings = {
  '/aboutus': { way: feature('关于我们'), shows: '版本更新' },
  '/settings/profile': { way: feature('个人设置'), loads: 'user/loginlog', shows: '登录设备' },
  '/settings/password': { way: feature('修改密码'), shows: '保 存' },
  '/settings/company': { way: company, loads: 'company/configinfo', shows: '公司简称' },
  '/settings/wxshare': { way: [...company, '微信分享设置'], shows: '阿姨分享是否显示岗位' },
  '/settings/phonelogs': {
    way: [...company, '电话查看记录'],
    loads: 'baseinfo/phonelist',
    shows: '请求查看',
  },
  '/settings/accounts': { way: accounts, loads: 'finance/accountlist', shows: '个门店适用' },
  '/settings/accounts: new': { way: [...accounts, '添加其他资金帐户'], shows: /门店/ },
  '/settings/staff': { way: staff, loads: 'company/adminlist', shows: '陈志远' },
  '/settings/staff/new': { way: [...staff, '添加 员工'], shows: '对外称呼' },
  '/settings/staff/new: worker': { way: [...staff, /^服务人员/, '添加 服务员'], shows: '手机号码' },
  '/settings/staff/edit': {
    way: [...staff, '陈志远(店长)'],
    loads: 'company/admininfo',
    shows: '对外称呼',
  },
  '/settings/staff/logins': {
    way: [...staff, '陈志远(店长)', '查看登录记录'],
    loads: 'user/loginlog',
    shows: '登录设备',
  },
  '/settings/store': { way: stores, shows: '江北分店' },
  '/settings/store/new': { way: [...stores, '添加 门店'], shows: '门店名称' },
  '/settings/store/edit': {
    way: [...stores, /^江北分店/],
    loads: 'company/storeinfo',
    shows: '门店名称',
  },
} satisfies Screens
