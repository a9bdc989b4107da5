/*
 * Turns three tables of long-term jobs, one-off jobs and packages into one catalogue of `Job`
 * records for a company. The tables are joined in that order, and the position of a row gives both
 * its code and its `sortid`. Packages name their parts in the table, and these names are resolved
 * to codes while the records are built. The functions at the end look jobs up by code or filter
 * them by type. Prices stay in yuan here, while order lines multiply them by 100.
 */
import type { Owner } from '../../base/memory'
import { companyCollection } from '../../base/memory'
import { find } from '../../base/rows'

/** A package is made of one-off jobs. */
export const jobTypes = { longTerm: 0, oneOff: 1, package: 2 }

/**
 * `unitprice` and `usemin` both count for one unit, so prices and durations come from multiplying
 * them by a quantity.
 */
export type Job = {
  employcode: string
  employname: string
  status: number

  /**
   * One of the `jobTypes`.
   */
  type: number
  /** Path of the icon. */
  imgurl: string
  /**
   * Falls from the number of rows to 1, so earlier rows have the higher value.
   */
  sortid: number
  comment: string
  /**
   * One of the unit codes below, 1001 to 1007.
   */
  unit: number
  /**
   * Minutes for one unit; 0 for packages and for jobs paid by the month or day, which have no
   * duration to plan with.
   */
  usemin: number
  /**
   * The least quantity; generated one-off orders are raised to it.
   */
  minnum: number
  /** Yuan. */
  unitprice: number
  /**
   * The parts of a package by code and quantity; empty for other jobs.
   */
  servicelist: { employcode: string; employnum: number }[]
}

export const jobIcons =
  'baby baby-bottle breast-feeding pregnant-woman woman-cook cook older-person old-woman hospital house house-with-garden broom bucket soap sponge window snowflake ice basket couch-and-lamp bed t-shirt toilet shower microbe wrench hammer delivery-truck key seedling dog-face cat-face graduation-cap musical-note automobile woman-getting-massage herb package calendar wrapped-gift'.split(
    ' ',
  )

// The codes of the units.
const hour = 1001
const time = 1002
const day = 1003
const month = 1004
const squareMetre = 1005
const device = 1006
const suite = 1007

/**
 * Minutes and price are for one unit: 新房开荒 takes 2 minutes and 8 yuan per square metre, so 100 of
 * them make 200 minutes and 800 yuan.
 */
type Row = [
  name: string,
  icon: string,
  unit: number,
  minutes: number,
  price: number,
  comment?: string,
]

/**
 * Rows by the month or day carry 0 minutes, which keeps them out of the generated orders.
 */
const longTerm: Row[] = [
  ['月嫂', 'baby', month, 0, 9800, '照顾产妇和新生儿，做月子餐'],
  ['育婴师', 'baby-bottle', month, 0, 7600, '三岁以内宝宝的喂养和早教'],
  ['育儿嫂', 'breast-feeding', month, 0, 6800, '带孩子，兼做简单家务'],
  ['住家保姆', 'house-with-garden', month, 0, 5200, '一日三餐和全部家务'],
  ['不住家保姆', 'house', month, 0, 4600, '早八晚六，做饭和打扫'],
  ['做饭阿姨', 'woman-cook', month, 0, 3200, '买菜做饭，收拾厨房'],
  ['长期钟点工', 'broom', hour, 60, 35, '每周固定时间上门'],
  ['老人陪护', 'old-woman', month, 0, 5800, '陪伴能自理的老人'],
  ['医院陪护', 'hospital', day, 0, 260, '住院期间全天照看'],
  ['养老护理员', 'older-person', month, 0, 6200, '护理卧床和失能老人'],
  ['产后康复师', 'woman-getting-massage', month, 0, 8800, '产后调理和形体恢复'],
  ['催乳师', 'breast-feeding', time, 90, 380, '开奶通乳，指导喂养'],
  ['早教师', 'musical-note', month, 0, 8200, '上门早教和亲子游戏'],
  ['家庭教师', 'graduation-cap', hour, 60, 120, '辅导中小学功课'],
  ['家庭厨师', 'cook', month, 0, 8600, '家常菜和家宴'],
  ['家庭管家', 'key', month, 0, 12000, '统筹家务和日常采买'],
  ['家庭司机', 'automobile', month, 0, 7000, '接送家人，保养车辆'],
  ['孕期护理', 'pregnant-woman', month, 0, 6600, '孕期饮食，陪同产检'],
  ['宠物照料', 'dog-face', month, 0, 2600, '喂养、遛狗和清洁'],
  ['涉外保姆', 'house', month, 0, 9000, '能用英语日常交流'],
]

const oneOff: Row[] = [
  ['日常保洁', 'broom', hour, 60, 45],
  ['深度保洁', 'bucket', hour, 60, 65],
  ['新房开荒', 'house', squareMetre, 2, 8],
  ['擦玻璃', 'window', squareMetre, 3, 9],
  ['厨房深度清洁', 'soap', time, 150, 268],
  ['卫生间深度清洁', 'toilet', time, 120, 198],
  ['油烟机清洗', 'sponge', device, 90, 168],
  ['空调清洗', 'snowflake', device, 45, 98],
  ['冰箱清洗', 'ice', device, 60, 128],
  ['洗衣机清洗', 'basket', device, 60, 118],
  ['热水器清洗', 'shower', device, 60, 138],
  ['沙发清洗', 'couch-and-lamp', time, 90, 198],
  ['床垫除螨', 'bed', time, 60, 158],
  ['地板打蜡', 'sponge', squareMetre, 2, 12],
  ['地毯清洗', 'soap', squareMetre, 4, 15],
  ['收纳整理', 'package', hour, 60, 90],
  ['衣物熨烫', 't-shirt', hour, 60, 50],
  ['除甲醛', 'seedling', squareMetre, 2, 28],
  ['全屋消毒', 'microbe', squareMetre, 1, 5],
  ['上门做饭', 'cook', time, 120, 128],
  ['临时照看孩子', 'baby', hour, 60, 55],
  ['临时照看老人', 'old-woman', hour, 60, 50],
  ['上门催乳', 'baby-bottle', time, 90, 398],
  ['小儿推拿', 'woman-getting-massage', time, 45, 168],
  ['满月发汗', 'herb', time, 120, 298],
  ['管道疏通', 'wrench', time, 60, 120],
  ['家电维修', 'wrench', time, 60, 80],
  ['家具安装', 'hammer', time, 90, 150],
  ['居民搬家', 'delivery-truck', time, 240, 480],
  ['开锁换锁', 'key', time, 30, 120],
  ['宠物喂养', 'cat-face', time, 45, 60],
  ['花园养护', 'seedling', hour, 60, 70],
]

/** Each with its one-off jobs and how many units of them. */
const packages: [name: string, price: number, contents: Record<string, number>][] = [
  ['保洁月卡', 680, { 日常保洁: 16 }],
  ['保洁季卡', 1880, { 日常保洁: 48 }],
  ['保洁年卡', 6980, { 日常保洁: 192 }],
  ['家电清洗三件套', 328, { 油烟机清洗: 1, 空调清洗: 1, 洗衣机清洗: 1 }],
  ['厨卫焕新套餐', 420, { 厨房深度清洁: 1, 卫生间深度清洁: 1 }],
  ['新居入住套餐', 1580, { 新房开荒: 100, 除甲醛: 20, 擦玻璃: 30 }],
  ['换季收纳套餐', 560, { 收纳整理: 6, 衣物熨烫: 2 }],
  ['产后关怀套餐', 1980, { 上门催乳: 3, 满月发汗: 1, 小儿推拿: 3 }],
]

/**
 * These stay in the tables with status 0 instead of being removed, because removal would shift the
 * codes of the rows behind them.
 */
const disabled = ['涉外保姆', '开锁换锁', '花园养护', '换季收纳套餐']

export const jobs = companyCollection<Job[]>(() => {
  // The order fixes the codes: the 20 long-term jobs take E1001 to E1020, so 日常保洁 is E1021 and the
  // first package E1053. New rows are least disruptive at the very end.
  const rows = [
    ...longTerm.map(row => ({ type: jobTypes.longTerm, row })),
    ...oneOff.map(row => ({ type: jobTypes.oneOff, row })),
    ...packages.map(([name, price]) => ({
      type: jobTypes.package,
      row: [name, 'wrapped-gift', suite, 0, price, '购买后一年内有效，可分次预约。'] satisfies Row,
    })),
  ]
  // Finds the first row of that name, so names must be unique across all three tables. A part that
  // matches no row would get E1000, which no job has.
  const codeOf = (name: string) => `E${1001 + rows.findIndex(({ row }) => row[0] === name)}`
  return rows.map(({ type, row: [name, icon, unit, minutes, price, comment = ''] }, index) => ({
    employcode: codeOf(name),
    employname: name,
    status: disabled.includes(name) ? 0 : 1,
    type,
    imgurl: `jobs/${icon}.svg`,
    sortid: rows.length - index,
    comment,
    unit,
    usemin: minutes,
    minnum: unit === hour && type === jobTypes.oneOff ? 2 : 1,
    unitprice: price,
    servicelist: Object.entries(packages.find(entry => entry[0] === name)?.[2] ?? {}).map(
      ([part, employnum]) => ({ employcode: codeOf(part), employnum }),
    ),
  }))
})

export const jobOf = (owner: Owner, code: string) =>
  find(jobs(owner), job => job.employcode === code, '服务项目不存在')

/**
 * Unknown codes are skipped, because `flatMap` flattens the empty array away. Names keep the order
 * of the codes, repeats included.
 */
export const jobNames = (owner: Owner, codes: string[]) =>
  codes.flatMap(code => jobs(owner).find(job => job.employcode === code)?.employname ?? [])

/** What aunties and customers are matched for. */
export const longTermJobs = (owner: Owner) =>
  jobs(owner).filter(job => job.type === jobTypes.longTerm && job.status)
