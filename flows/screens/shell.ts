import { feature } from '../support/way'
import { ofCleaningCompany, type Screens } from './screen'

const register = '家政公司注册'
const map = [...feature('门店设置'), /^江北分店/, '在地图上选择']

/** Signing in, home, and what every domain opens. */
export const shell = {
  '/login': { account: null, way: [], shows: '忘记密码?' },
  '/register': { account: null, way: [register], shows: '门店地址' },
  '/forget': { account: null, way: ['忘记密码?'], shows: '验证码' },
  '/privacy': { way: [...feature('关于我们'), '隐私政策和用户协议'], shows: /隐私/ },
  '/home': { way: [], shows: '阿姨管理' },
  ...ofCleaningCompany({ '/home: cleaning': { way: [], shows: '当月订单量' } }),
  '/all': { way: ['全部功能'], shows: '门店管理' },
  '/messages': { way: [/^消息/], loads: 'companymessage/index', shows: '创建于' },
  '/messages: new': { way: [/^消息/, '添加新通知'], shows: '标题' },
  '/calendar': { way: ['今日待办'], loads: 'remind/datecount', shows: /^\d\d:\d\d$/ },
  '/location/pick': { way: map, shows: '重庆市' },
  '/location/pick: city': { way: [...map, '重庆市'], shows: '安徽省' },
} satisfies Screens
