/*
 * Builds the complaints a company starts with, one for each of its first 27 contracts that has a
 * reason to go with it. Contract, customer, first engagement and reason pass through
 * `newComplaint`, which flattens them into one record that counts as not yet handled. For older
 * complaints the collection then lays the handling over that record.
 */
import { companyCollection } from '../../base/memory'
import { day, hour, officeTimeAgo } from '../../base/time'
import { contracts } from '../money/contracts'
import { basics } from '../reference/basics'

type Person = { unicode: string; username: string }

type Essentials = {
  complaintid: number
  contract: { unicode: string; contractcode: string }
  contractAuntieid?: number
  customer: Person
  auntie: Person
  reason: { code: number; name: string }
  comment?: string
  /** Who entered it. */
  truename: string
  createtime: number
}

export type Complaint = ReturnType<typeof newComplaint>

/**
 * What is not taken apart here, such as `comment`, passes through under its own name.
 */
export function newComplaint({ contract, customer, auntie, reason, ...essentials }: Essentials) {
  return {
    ...essentials,
    customerid: customer.unicode,
    customername: customer.username,
    type: reason.code,
    typename: reason.name,
    unicode: auntie.unicode,
    username: auntie.username,
    contractunicode: contract.unicode,
    contractcode: contract.contractcode,
    /** 0 nothing has been done yet, 1 under way, 2 closed. */
    process: 0,
    processcomment: undefined as string | undefined,
    processtruename: undefined as string | undefined,
    processtime: 0,
  }
}

/** In the order of the reasons. */
const comments = [
  '阿姨说话比较冲，和老人顶了几句。',
  '给宝宝洗澡不熟练，希望换一位有经验的。',
  '这周迟到三次，每次半小时以上。',
  '厨房台面和抹布没有分开清洗。',
  '交代的事情经常忘记，沟通起来很费劲。',
  '打碎了一只花瓶，没有主动告知。',
  '对节假日加班费的算法有异议。',
  '经常在上班时间打私人电话。',
]

/**
 * Indexed by `process`. Entry 0 is a filler, because a complaint with `process` 0 is returned
 * before this is read.
 */
const steps = ['', '已联系双方了解情况，明天上门沟通。', '已上门致歉，客户表示满意。']

/** Newest first. */
export const complaints = companyCollection<Complaint[]>(owner =>
  contracts(owner)
    .slice(0, 27)
    .flatMap((contract, index) => {
      // Reasons and comments share this index, so contract 8 starts again at 0. Without a reason
      // the contract yields nothing.
      const reason = basics.complainttype[index % comments.length]
      if (!reason) return []
      const { customer, engagements, truename } = contract
      const createtime = officeTimeAgo(3 * hour + index * 2 * day)
      // Indexes 0 to 11 alternate between 0 and 1; from 12 on all are closed.
      const process = index < 12 ? index % 2 : 2
      const complaint = newComplaint({
        complaintid: index + 1,
        contract,
        customer,
        auntie: engagements[0].auntie,
        reason,
        comment: comments[index % comments.length],
        truename,
        createtime,
      })
      if (!process) return complaint
      const step = { processtruename: truename, processtime: createtime + 2 * hour }
      return { ...complaint, ...step, process, processcomment: steps[process] }
    }),
)
