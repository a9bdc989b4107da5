import { field } from '../support/find'
import { feature } from '../support/way'
import { byPull, firstPerson, type Screens } from './screen'

const register = feature('全部阿姨')
const resume = [...register, firstPerson]
const editor = [...resume, '编辑']
const job = [...editor, '求职信息']
const profile = [...editor, '个人资料']
const unions = feature('联盟圈')
const union = '山城家政诚信联盟'

export const aunties = {
  '/aunties': { way: register, loads: 'auntie/auntielist', shows: '年经验' },
  '/aunties: filters': { way: [...register, '筛选'], shows: '年龄' },
  '/aunties/new': { way: feature('新录阿姨'), shows: '紧急电话' },
  '/aunties/new: nations': { way: [...feature('新录阿姨'), '更多选项'], shows: '阿昌族' },
  '/aunties/edit': { way: editor, loads: 'auntie/detail', shows: '紧急电话' },
  '/aunties/edit: job': { way: job, shows: '月嫂' },
  '/aunties/edit: skills': {
    way: [...job, /技能/],
    loads: 'baseinfo/skill',
    shows: '技能',
  },
  '/aunties/edit: profile': { way: profile, shows: '家庭成员' },
  '/aunties/edit: introduction': { way: [...profile, '快捷输入'], shows: '性格温柔' },
  '/aunties/edit: work': { way: [...job, /^工作经历/], shows: '工作经历' },
  '/aunties/edit: training': { way: [...job, /^培训经历/], shows: '培训经历' },
  '/aunties/edit: family': { way: [...profile, /^家庭成员/], shows: '关系' },
  '/aunties/edit: photos': { way: [...editor, '照片'], shows: '头像' },
  '/aunties/resume': { way: resume, loads: 'auntie/simpledetail', shows: '资金/合同' },
  '/aunties/resume: share': { way: [...resume, '分享'], shows: '微信' },
  '/aunties/resume: status': { way: [...resume, '更多', '修改阿姨状态'], shows: '原因' },
  '/aunties/resume: log': {
    way: [...resume, '更多', '阿姨资料修改记录'],
    loads: 'auntie/loglist',
    shows: /\d/,
  },
  '/aunties/resume: contracts': {
    way: [...resume, '资金/合同'],
    loads: 'contract/auntieschedule',
    retry: byPull,
    shows: '排班详细记录',
  },
  '/aunties/resume: schedule': { way: [...resume, '资金/合同', /^添加/], shows: /档期/ },
  '/aunties/credits': {
    way: [...resume, '信用查询'],
    loads: 'credit/court',
    retry: '开始查询',
    shows: '重新查询',
  },
  '/aunties/exam': { way: feature('岗前考核'), loads: 'exam/getlist', shows: '月嫂评测' },
  '/aunties/exam: results': {
    way: [...feature('岗前考核'), '评测结果'],
    loads: 'exam/getresult',
    shows: /分/,
  },
  '/aunties/todayduty': { way: feature('今日上岗'), loads: 'auntie/worktoday', shows: '上岗日期' },
  '/aunties/births': { way: feature('阿姨生日'), loads: 'auntie/birthlist', shows: '(今天)' },
  '/aunties/bannedlist': { way: feature('阿姨黑名单'), loads: 'auntie/auntielist', shows: /岁/ },

  '/evaluations': { way: feature('评价记录'), loads: 'auntiecomment/commentlist', shows: '评价者' },
  '/evaluations/auntie': {
    way: [...resume, '评价/备注'],
    loads: 'auntiecomment/commentlist',
    shows: '添加老师备注',
  },
  '/evaluations/auntie: remark': { way: [...resume, '评价/备注', '添加老师备注'], shows: '保 存' },
  '/evaluations/ban': { way: [...resume, '更多', '列入黑名单'], shows: '保 存' },
  '/evaluations/banlogs': {
    way: [...feature('阿姨黑名单'), /的黑名单记录/],
    loads: 'auntiecomment/commentlist',
    shows: '评价者',
  },

  '/union': { way: unions, loads: 'unioncircle/circlelist', shows: union },
  '/union: square': {
    way: [...unions, '圈子广场'],
    loads: 'unioncircle/circlealllist',
    shows: '加入圈子',
  },
  '/union: new': { way: [...unions, '创建联盟圈'], shows: '密码' },
  '/union: join': { way: [...unions, '圈子广场', /^加入圈子/], shows: '密码' },
  '/union: manage': {
    way: [...unions, /^管理圈子/],
    loads: 'unioncircle/circledetail',
    retry: byPull,
    shows: '保存',
  },
  '/union: reports': { way: [...unions, union], loads: 'unioncircle/circletips', shows: '何春兰' },
  '/union: members': {
    way: [...unions, union, /^成员列表/],
    loads: 'unioncircle/circlemembers',
    shows: '和悦家政',
  },
  '/union/auntie': {
    way: [
      ...feature('新录阿姨'),
      front => field(front, '身份证').fill('500112197211080046'),
      front => field(front, '姓名').fill('蒋玉芬'),
      '取消',
      '有圈子提醒',
      '查看提醒',
    ],
    loads: 'unioncircle/checkusertips',
    shows: '健康证经核实系伪造',
  },
} satisfies Screens
