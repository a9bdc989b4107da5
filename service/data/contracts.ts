import { companyCollection } from '../memory'
import { random } from '../random'
import { hour, midnight } from '../time'
import { aunties } from './aunties'
import { customers } from './customers'
import { jobNames, jobs } from './jobs'

export type Contract = ReturnType<typeof contracts>[number]

/** One for each auntie at work; every fifteenth of them starts today. */
export const contracts = companyCollection(owner => {
  const faker = random(4)
  return aunties(owner)
    .filter(auntie => auntie.auntiestatus === 1)
    .map((auntie, index) => {
      const customer = faker.helpers.arrayElement(customers(owner))
      const starttime = midnight(index % 15 ? -faker.number.int({ min: 1, max: 300 }) : 0)
      return {
        unicode: `H${10001 + index}`,
        contractcode: `HT${String(index + 1).padStart(6, '0')}`,
        auntie,
        /** Tells her time on this contract from that of other aunties. */
        contractauntieid: 1 + index,
        customer,
        employname: jobNames(jobs(owner), auntie.employ)[0] ?? '',
        /** The member of staff who handled it. */
        truename: customer.creator.truename,
        auntiestime: starttime + 9 * hour,
      }
    })
})
