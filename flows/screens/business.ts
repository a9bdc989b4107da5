import { feature, type Screens } from './screen'

/** Orders, money, the company's settings, and what it buys and shows. */
export const business = {
  '/settings/store': { way: feature('门店设置'), shows: /店/ },
} satisfies Screens
