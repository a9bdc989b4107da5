import { joined, withAside } from '#/base/texts'
import type { MoneyRecord } from '#/models/money/money-record'
import { PayType, TargetType } from '#/models/money/subject'

/** "向客户(李四)收取服务费" */
export function movementText(record: MoneyRecord) {
  const verb = record.payType === PayType.payment ? '支出' : '收取'
  if (record.targetType === TargetType.other) return `${verb}杂项费用`
  const isAuntie = record.targetType === TargetType.auntie
  const name = (isAuntie ? record.auntieName : record.customerName) || record.mobile
  const subject = record.subjectName ?? record.subjectCode ?? ''
  return `向${isAuntie ? '阿姨' : '客户'}${name ? `(${name})` : ''}${verb}${subject}`
}

export const accountText = (record: MoneyRecord) => record.accountName ?? record.accountCode ?? ''

export const commentText = ({ comment }: MoneyRecord) => (comment ? `备注：(${comment})` : '')

/** "向客户(李四)收取服务费(微信账户)，备注：(定金)" */
export function moneySentence(record: MoneyRecord) {
  const account = accountText(record).trim()
  const booking = withAside(movementText(record), account && `${account}账户`)
  return joined('，', booking, commentText(record))
}
