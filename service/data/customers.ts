/*
 * Invents 300 customers for an agency, each entered by one of its office staff. Codes start at
 * K10001 for either agency that has them, so a code is unique only together with its owner.
 */
import { companyCollection } from '../memory'
import { mobile, random, surname } from '../random'
import { day, now } from '../time'
import { officeStaff } from './staff'

export type Customer = ReturnType<typeof customers>[number]

export const customers = companyCollection(owner => {
  const faker = random(3)
  const creators = officeStaff(owner)
  // Compared as text: C1003 and the codes after it start empty.
  if (owner.company.companycode > 'C1002') return []
  return Array.from({ length: 300 }, (_, index) => ({
    unicode: `K${10001 + index}`,
    usercode: `KH${10001 + index}`,
    username: surname(faker) + faker.helpers.arrayElement(['先生', '女士', '女士']),
    mobile: mobile(faker),
    urgentmobile: mobile(faker),
    creator: faker.helpers.arrayElement(creators),
    createtime: now() - faker.number.int({ min: 3600, max: 400 * day }),
  }))
})
