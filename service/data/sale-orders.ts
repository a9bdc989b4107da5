/*
 * Makes up the sale orders of a company from its own jobs, workers and customers. Each order draws
 * one of each, then derives its money and commission from the price of the job and the quantity.
 */
import { companyCollection } from '../memory'
import { random } from '../random'
import { hour, midnight } from '../time'
import { customers } from './customers'
import { jobs } from './jobs'
import { roles, staffOf } from './staff'

/** Some hundred orders of the last ninety days, a handful of them from today. */
export const saleOrders = companyCollection(owner => {
  const faker = random(5)
  const oneOff = jobs(owner).filter(job => job.type === 1 && job.status)
  const workers = staffOf(owner).filter(user => user.masterstatus === roles.worker)
  // Without customers there is nobody to draw for an order, so the list stays empty.
  if (!customers(owner).length) return []
  return Array.from({ length: 540 }, (_, index) => {
    // Six orders a day: 0 to 5 are from today, 539 from 89 days ago.
    const daysAgo = Math.floor(index / 6)
    const job = faker.helpers.arrayElement(oneOff)
    const quantity = job.minnum * faker.number.int({ min: 1, max: 4 })
    // Weights shift with age: today status 5 has 6 chances in 9, from the tenth day on status 10
    // has 8 in 11.
    const orderstatus = faker.helpers.weightedArrayElement([
      { value: 0, weight: 1 },
      { value: 5, weight: daysAgo < 10 ? 6 : 1 },
      { value: 10, weight: daysAgo < 1 ? 1 : 8 },
      { value: 99, weight: 1 },
    ])
    return {
      orderid: `D${10001 + index}`,
      orderno: `${90000 + index}`,
      customer: faker.helpers.arrayElement(customers(owner)),
      employname: job.employname,
      orderstatus,
      /** Cents; some prices end in odd ones. */
      ordermoney: job.unitprice * quantity * 100 - (index % 4 ? 0 : 1),
      worker: faker.helpers.arrayElement(workers),
      /** Cents, 0 while nobody has set it. */
      commission: orderstatus === 10 && index % 5 ? job.unitprice * quantity * 60 : 0,
      createtime: midnight(-daysAgo) + (index % 6) * hour,
    }
  })
})
