import { feature } from '../support/way'
import { byPull, firstPerson, type Screens } from './screen'

const insurance = feature('雇主保险')
const health = feature('阿姨体检')
const certificates = feature('技能证书')
const sms = feature('短信营销')
const anAuntie = ['选择阿姨', firstPerson, /确定/]

/** What the agency buys. */
export const shops = {
  '/insurances': { way: insurance, loads: 'insurance/index', shows: '家政无忧基础版' },
  '/insurances: policies': {
    way: feature('保险管理'),
    loads: 'insurance/insurances',
    shows: '购买时间',
  },
  '/insurances: help': { way: [...insurance, '保险帮助'], shows: '保险帮助' },
  '/health': { way: health, loads: 'inspect/index', shows: '上岗基础套餐' },
  '/health: appointment': {
    way: [...health, ...anAuntie, '下一步'],
    loads: 'inspect/addresstime',
    shows: '渝中店',
  },
  '/health: history': {
    way: [...health, '体检记录'],
    loads: 'inspect/historylist',
    shows: '预约成功',
  },
  '/certificates': {
    way: certificates,
    loads: 'certificate/officelist',
    retry: byPull,
    shows: '家政服务协会',
  },
  '/certificates: orders': {
    way: [...certificates, '报名记录'],
    loads: 'certificate/historylist',
    shows: '已支付',
  },
  '/certificates: order': {
    way: [...certificates, '报名记录', /待支付/],
    loads: 'certificate/historydetail',
    shows: '报证流程',
  },
  '/sms': { way: sms, shows: '客户生日提醒' },
  '/sms: templates': {
    way: [...sms, '选择模板'],
    loads: 'sendsms/templatelist',
    shows: '尊敬的客户',
  },
  '/sms: history': { way: [...sms, '发送记录'], loads: 'sendsms/historylist', shows: '添加时间' },
  '/sms: campaign': {
    way: [...sms, '发送记录', /^添加时间/],
    loads: 'sendsms/historydetail',
    shows: '尊敬的客户',
  },
  '/sms: balance': {
    way: [...sms, '设置'],
    loads: 'sendsms/balance',
    retry: '重新加载',
    shows: '充值',
  },
  '/sms: packs': { way: [...sms, '设置', '充值'], loads: 'sendsms/packagelist', shows: /\d条/ },
} satisfies Screens
