import { expect, test } from 'vitest'
import type { MoneyRecord } from '#/models/money/money-record'
import { PayType, TargetType } from '#/models/money/subject'
import { moneySentence } from './money-sentence'

const receipt: MoneyRecord = {
  payType: PayType.receipt,
  targetType: TargetType.customer,
  customerName: '李四',
  subjectCode: '1001',
  subjectName: '服务费',
  accountCode: 'A1',
  accountName: '微信',
  comment: '',
}

test.each<[MoneyRecord, string]>([
  [{ comment: '定金' }, '向客户(李四)收取服务费(微信账户)，备注：(定金)'],
  [{ targetType: TargetType.other, payType: PayType.payment }, '支出杂项费用(微信账户)'],
  [{ targetType: TargetType.auntie, mobile: '139' }, '向阿姨(139)收取服务费(微信账户)'],
  [{ targetType: TargetType.wallet, customerName: undefined }, '向客户收取服务费(微信账户)'],
  [{ subjectName: undefined, accountName: undefined }, '向客户(李四)收取1001(A1账户)'],
  // As long as the lists with the names are on their way.
  [{ subjectName: '\u3000', accountName: '\u3000' }, '向客户(李四)收取\u3000'],
])('%# reads as it was booked', (difference, sentence) => {
  expect(moneySentence({ ...receipt, ...difference })).toBe(sentence)
})
