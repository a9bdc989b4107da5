/*
 * Derives a contract's electronic version from its number and data on each call, without storing
 * anything.
 */
import { isDemonstration, type Owner } from '../../base/memory'
import { day, hour } from '../../base/time'
import type { Contract } from './contracts'

/** They are made and signed in WeChat, so only the demonstration has any: signed, or on the way. */
export function econtractsOf({ company }: Owner, contract: Contract) {
  const { unicode, createtime, engagements } = contract
  const number = Number(unicode.slice(1))
  // The remainder by three decides: H10002 has none, H10003 is signed and H10001 is on the way.
  if (!company.econtract || !isDemonstration(unicode) || number % 3 === 0) return []

  // Customer and company have signed an hour after creation in either case; the auntie's signature
  // is what may be outstanding.
  const signtime = createtime + hour
  const parties = [
    { user_party: '甲方', user_title: '客户', name: contract.customername, signtime },
    { user_party: '乙方', user_title: '家政公司', name: company.companyname, signtime },
  ]
  const auntie = { user_party: '丙方', user_title: '服务人员' }
  // Engagements run from the latest back, so the last is the auntie with whom the contract began.
  const name = engagements.at(-1)?.auntie.username
  // While unsigned, her name appears for odd numbers and is blank for even ones.
  const isSigned = number % 3 === 1
  return [
    {
      unicode: `D${number}`,
      name: '家政服务合同',
      creatorname: contract.truename,
      status: Number(isSigned),
      createtime,
      endtime: createtime + 7 * day,
      users: [
        ...parties,
        isSigned ? { ...auntie, name, signtime } : { ...auntie, name: number % 2 ? name : '' },
      ],
    },
  ]
}
