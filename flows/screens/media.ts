import { pickPhoto } from '../support/app'
import { feature, type Step } from '../support/way'
import type { Screens } from './screen'

const comments = feature('评价记录')

/** Its page closes when it ends. */
const holdVideos: Step = (_, page) =>
  page.evaluate(() =>
    addEventListener('play', ({ target }) => (target as HTMLVideoElement).pause(), true),
  )

/** Pictures, videos and web pages, each from one of the screens that open them. */
export const media = {
  '/evaluations: picture': {
    way: [...comments, '图片'],
    shows: front => front.getByRole('button', { name: '保存至相册' }),
  },
  '/evaluations/banlogs: video': {
    way: [...feature('阿姨黑名单'), /的黑名单记录/, holdVideos, '视频'],
    shows: front => front.locator('video'),
  },
  '/union: crop the logo': {
    way: [...feature('联盟圈'), '创建联盟圈', /^圈子Logo/, (_, page) => pickPhoto(page)],
    shows: '向左旋转',
  },
  '/evaluations: web page': {
    way: [...comments, '查看更多'],
    shows: front => front.locator('iframe'),
  },
  '/insurances: document': { way: [...feature('保险管理'), '电子保单'], shows: '的家政无忧' },
  '/insurances: pay page': {
    way: [...feature('保险管理'), '继续支付', '支付宝'],
    shows: '支付宝支付',
  },
} satisfies Screens
