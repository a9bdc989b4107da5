import { auntieApi } from '#/api/auntie-api'
import { customerApi } from '#/api/customer-api'
import { smsApi } from '#/api/sms-api'
import { showAuntiesPicker } from '#/domains/aunties/aunties-picker'
import { showCustomersPicker } from '#/domains/customers/customers-picker'

export interface Recipient {
  readonly unicode: string
  readonly name?: string
}

/** Customers or aunties: a campaign never goes to both. */
interface People {
  missingText: string
  pick: (picked?: readonly Recipient[]) => Promise<readonly Recipient[] | undefined>
  birthdaysToday: () => Promise<Recipient[]>
  send: typeof smsApi.sendToCustomer
}

const today = { page: 1, limit: 1000, day: 0 }

/** Birthdays are listed by contract, and who has two must not get two messages. */
function eachOnce(rows: (readonly [unicode?: string, name?: string])[]): Recipient[] {
  const names = new Map(rows.map(([unicode, name]) => [unicode, name]))
  return [...names].flatMap(([unicode, name]) => (unicode ? { unicode, name } : []))
}

const customers: People = {
  missingText: '请选择客户',
  pick: picked => showCustomersPicker({ picked, showPicked: false }),
  async birthdaysToday() {
    const { list = [] } = await customerApi.births(today)
    return eachOnce(list.map(row => [row.customerUnicode, row.customerName]))
  },
  send: smsApi.sendToCustomer,
}

const aunties: People = {
  missingText: '请选择阿姨',
  pick: picked => showAuntiesPicker({ picked, showPicked: false }),
  async birthdaysToday() {
    const { list = [] } = await auntieApi.births(today)
    return eachOnce(list.map(row => [row.unicode, row.auntieName]))
  },
  send: smsApi.sendToAuntie,
}

export interface SendType {
  code: number
  name: string
  people: People
  isBirthday?: boolean
}

export const sendTypes: readonly SendType[] = [
  { code: 3, name: '客户生日提醒', people: customers, isBirthday: true },
  { code: 4, name: '阿姨生日提醒', people: aunties, isBirthday: true },
  { code: 7, name: '自定义客户', people: customers },
  { code: 8, name: '自定义阿姨', people: aunties },
]
