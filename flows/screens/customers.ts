import { feature } from '../support/way'
import { firstPerson, type Screens } from './screen'

const customer = [...feature('全部客户'), /女士|先生/]
const contract = [...feature('合同管理'), /^客户：陈女士\(养老护理员/]
const changes = [...contract, '换人/费用']
const meetings = [...feature('紧急推荐'), '客户', /女士|先生/, '找阿姨/面试', /^查看全部/]
const meeting = [...meetings, /客户:/]
const interviews = feature('面试管理')

/** Customers, and what happens between them and their aunties. */
export const customers = {
  '/customers': { way: feature('全部客户'), loads: 'customer/customerlist', shows: /女士|先生/ },
  '/customers/new': { way: feature('新录客户'), shows: '紧急联系方式' },
  '/customers/edit': {
    way: [...customer, '更多', '编辑'],
    loads: 'customer/detail',
    shows: '紧急联系方式',
  },
  '/customers/deails': { way: customer, loads: 'customer/detail', shows: '客户归属' },
  '/customers/deails: follow-ups': {
    way: customer,
    loads: 'customer/contactlist',
    shows: '添加跟进记录',
  },
  '/customers/deails: needs': { way: [...customer, '用工情况'], shows: '用工需求' },
  // What failed in a tab before it was opened is asked for again as it opens: nothing to retry.
  '/customers/deails: interviews': { way: [...customer, '找阿姨/面试'], shows: '匹配面试' },
  '/customers/deails: new interview': {
    way: [...customer, '找阿姨/面试', '匹配面试', firstPerson, /确定/],
    shows: '面试地址',
  },
  '/customers/deails: meetings': { way: meetings, loads: 'meeting/historylist', shows: '客户:' },
  '/customers/deails: actions': { way: [...customer, '更多操作'], shows: '向客户收钱' },
  '/customers/deails: contracts': { way: [...customer, '合同记录'], shows: '合同编号' },
  '/customers/deails: log': {
    way: [...customer, '更多', '客户资料修改记录'],
    loads: 'customer/loglist',
    shows: /\d/,
  },
  '/customers/tags': {
    way: [...customer, /急需用人/],
    loads: 'baseinfo/taglist',
    shows: '老客户介绍',
  },
  '/customers/births': { way: feature('客户生日'), loads: 'customer/birthlist', shows: '(今天)' },
  '/customers/complaints': {
    way: feature('异常客户'),
    loads: 'customer/complaintlist',
    shows: '投诉时间',
  },
  '/customers/complaints/details': {
    way: [...feature('异常客户'), /^合同编号/],
    loads: 'customer/complaintdetail',
    shows: '投诉时间',
  },
  '/customers/complaints/new': { way: [...changes, '更多', /投诉/], shows: '投诉原因' },
  '/recommend': { way: feature('紧急推荐'), loads: 'auntie/auntielist', shows: '[置顶]' },
  '/recommend: customers': {
    way: [...feature('紧急推荐'), '客户'],
    loads: 'customer/customerlist',
    shows: /女士|先生/,
  },

  '/contracts': { way: feature('合同管理'), loads: 'contract/contractlist', shows: '客户服务费' },
  '/contracts/new': { way: [...customer, '添加 合同'], shows: '合同类型' },
  '/contracts/edit': {
    way: [...contract, '修改合同'],
    loads: 'contract/detail',
    shows: '合同类型',
  },
  '/contracts/details': { way: contract, loads: 'contract/detail', shows: '合同展示内容' },
  '/contracts/details: money': { way: changes, shows: '结余' },
  '/contracts/details: receipt': { way: [...changes, '向客户收钱'], shows: '收款金额' },
  '/contracts/details: another auntie': { way: [...changes, '换人'], shows: /工资/ },
  '/contracts/details: cancel': {
    way: [...changes, '更改合同状态', /终止|取消合同|中止/],
    shows: /退/,
  },

  '/interviews': { way: interviews, loads: 'meeting/interviewlist', shows: '等待面试' },
  '/interviews: history': {
    way: [...interviews, '面试记录'],
    loads: 'meeting/interviewlist',
    shows: /\d/,
  },
  '/interviews: status': { way: [...interviews, /的面试状态$/], shows: '修改面试状态' },
  // A room that cannot be loaded counts as none.
  '/interviews/room': { way: feature('视频面试'), shows: '创建面试房间' },
  '/interviews/room: open': { way: [...feature('视频面试'), '创建面试房间'], shows: '结束面试' },
  '/interviews/meeting': { way: meeting, loads: 'meeting/historydetail', shows: '视频面试详情' },
  '/interviews/meeting: customers': {
    way: [...meeting, '修改 客户'],
    loads: 'customer/customerlist',
    shows: /女士|先生/,
  },
  '/interviews/meeting: aunties': {
    way: [...meeting, '修改 阿姨'],
    loads: 'auntie/auntielist',
    shows: '年经验',
  },

  '/revisits/auntie': {
    way: feature('阿姨回访'),
    loads: 'returnvisit/auntiewaitlist',
    shows: '合同编号',
  },
  '/revisits/auntie: new': {
    way: [...feature('阿姨回访'), /添加回访记录$/],
    shows: '添加回访记录',
  },
  '/revisits/customer': {
    way: feature('售后回访'),
    loads: 'returnvisit/customerwaitlist',
    shows: '合同编号',
  },
  '/revisits/customer: history': {
    way: [...feature('售后回访'), '回访记录'],
    loads: 'returnvisit/returnlist',
    shows: /\d/,
  },
} satisfies Screens
