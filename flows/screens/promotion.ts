import { feature } from '../support/way'
import type { Screens } from './screen'

const course = [...feature('在线培训'), '新生儿日常护理']
const advertisements = [...feature('公司设置'), '微网站首页广告管理']
const about = [...feature('公司设置'), '微网站联系我们页设置']
const blocks = [...about, '微网站联系我们页设置']

/** What the agency shows to the world. */
export const promotion = {
  '/posters': { way: feature('宣传海报'), loads: 'poster/typelist', shows: '节日问候' },
  '/posters: poster': { way: [...feature('宣传海报'), '春节'], shows: '周雅琴' },
  '/articles': { way: feature('宣传文章'), loads: 'article/index', shows: '第一次请阿姨' },
  '/articles: article': {
    way: [...feature('宣传文章'), /^第一次请阿姨/],
    loads: 'article/detail',
    shows: '分享给好友',
  },
  '/trains': { way: feature('在线培训'), loads: 'study/index', shows: '新生儿日常护理' },
  '/trains: course': { way: course, loads: 'study/detail', shows: '抱姿与包裹' },
  '/trains: section': {
    way: [...course, /^第1课/],
    loads: 'study/classdetail',
    shows: '抱姿与包裹',
  },
  '/microsite': { way: feature('微网站'), shows: '微网站预览' },
  '/microsite/advertisements': {
    way: advertisements,
    loads: 'advertisement/getMicroSiteAdvList',
    shows: '全屋深度保洁',
  },
  '/microsite/advertisements: editor': {
    way: [...advertisements, '编辑全屋深度保洁'],
    shows: '图片',
  },
  '/microsite/advertisements2': {
    way: [...feature('公司设置'), '微网站首页第二广告位'],
    loads: 'advertisement/getMicroSiteAdv2',
    shows: '副标题',
  },
  '/microsite/about': {
    way: about,
    loads: 'microsite/getAboutPage',
    shows: '微网站联系我们页设置',
  },
  '/microsite/about: blocks': {
    way: blocks,
    loads: 'microsite/getAboutPageBlockList',
    shows: '服务保障',
  },
  '/microsite/about: block': { way: [...blocks, '编辑服务保障'], shows: '标题' },
  '/microsite/about: items': {
    way: [...blocks, '服务保障'],
    loads: 'microsite/getAboutPageBlockItemList',
    shows: '编辑',
  },
  '/microsite/about: item': { way: [...blocks, '服务保障', '添加'], shows: '添加模块子项' },
} satisfies Screens
