import { collection, isDemonstration } from '../../base/memory'
import type { Customer } from './customers'

export type Follow = {
  truename: string
  customerstatus: number
  customerstatuspre: number
  /** 0 a text; 1 photos, whose paths are the comment. */
  type: number
  comment: string
  createtime: number
}

const photos = 'photos/house-with-garden.svg,photos/couch-and-lamp.svg,photos/cat-face.svg'

/** What is noted in each status, in this order. */
const notes: Record<number, string[]> = {
  0: ['客户来电咨询，约好明天回电。', '电话未接通，已发短信。', '已加微信，发了服务介绍。'],
  3: [
    '发了三位阿姨的简历，客户要和家人商量。',
    '客户觉得工资偏高，再找两位经验少一些的。',
    photos,
    '想周末面试，时间待定。',
  ],
  6: ['到店面试了两位阿姨，对第一位比较满意。', '视频面试顺利，客户想先试工三天。'],
  9: ['合同已签，下周一上户。', '上户一周回访，客户很满意。'],
  99: ['家里老人过来帮忙，暂时不需要，下个月再联系。'],
}

const byCustomer = collection(() => new Map<Customer, Follow[]>())

/** Newest first. */
export function followsOf(customer: Customer) {
  const follows = byCustomer().get(customer) ?? history(customer)
  byCustomer().set(customer, follows)
  return follows
}

/** The way to the status that a customer of the demonstration has. Whoever was just entered has none. */
function history({ unicode, customerstatus, admin, createtime, updatetime }: Customer): Follow[] {
  const number = Number(unicode.slice(1))
  if (!isDemonstration(unicode)) return []
  const way = customerstatus === 99 ? [0, 3, 99] : [0, 3, 6, 9].filter(at => at <= customerstatus)
  // Some were easier to reach than others.
  const steps = way
    .flatMap(status => (notes[status] ?? []).map(comment => ({ status, comment })))
    .slice(number % 3)
  return steps
    .map(({ status, comment }, step) => ({
      truename: admin.truename,
      customerstatus: status,
      customerstatuspre: steps[step - 1]?.status ?? 0,
      type: Number(comment === photos),
      comment,
      createtime: createtime + Math.floor(((updatetime - createtime) * (step + 1)) / steps.length),
    }))
    .reverse()
}
