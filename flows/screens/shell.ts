import { feature } from '../support/way'
import { ofCleaningCompany, type Screens } from './screen'

const map = [...feature('门店设置'), /^江北分店/, '在地图上选择']

/** Signing in, home, and what every domain opens. */
export const shell = {
  '/entrance': { account: null, way: [], shows: '请您务必审慎阅读' },
  '/login': { account: null, way: ['同意'], shows: '忘记密码?' },
  '/register': { account: null, way: ['同意', '家政公司注册'], shows: '门店地址' },
  '/forget': { account: null, way: ['同意', '忘记密码?'], shows: '验证码' },
  '/privacy': { way: [...feature('关于我们'), '隐私政策和用户协议'], shows: /隐私/ },
  '/home': { way: [], shows: '阿姨管理' },
  ...ofCleaningCompany({ '/home: cleaning': { way: [], shows: '当月订单量' } }),
  '/all': { way: ['全部功能'], shows: '门店管理' },
  '/all: support': { way: feature('专属售后'), loads: 'user/aftersale', shows: '微信扫码添加' },
  '/all: share': { way: feature('自主登记'), shows: '复制链接' },
  '/messages': { way: [/^消息/], loads: 'companymessage/index', shows: '创建于' },
  '/messages: notice': { way: [/^消息/, /规范上户流程/], shows: '自下周起' },
  '/messages: new': { way: [/^消息/, '添加新通知'], shows: '标题' },
  '/calendar': { way: ['今日待办'], loads: 'remind/datecount', shows: /^\d\d:\d\d$/ },
  '/location/pick': { way: map, shows: '重庆市' },
  '/location/pick: city': {
    way: [...map, '重庆市'],
    loads: 'baseinfo/getarealist',
    shows: '安徽省',
  },
} satisfies Screens
