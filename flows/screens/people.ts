import { feature, type Screens } from './screen'

/** The account, home, aunties, customers and what happens between them. */
export const people = {
  '/login': { account: null, way: [], shows: '忘记密码?' },
  '/aunties/bannedlist': { way: feature('阿姨黑名单'), shows: '阿姨黑名单' },
} satisfies Screens
