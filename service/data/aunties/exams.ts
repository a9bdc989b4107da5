/*
 * Sets up an agency's exams and the results its aunties got in them. A result joins one auntie to
 * one exam drawn from the same owner's list.
 */
import { companyCollection } from '../../base/memory'
import { random } from '../../base/random'
import { day, officeTimeAgo } from '../../base/time'
import { aunties } from './aunties'

/**
 * The code follows the position, T1001 to T1005, so moving an entry changes its code.
 */
export const exams = companyCollection(() =>
  [
    { typename: '月嫂', randcount: 50, examtime: 60 },
    { typename: '育婴师', randcount: 40, examtime: 45 },
    { typename: '养老护理员', randcount: 40, examtime: 45 },
    { typename: '家政保洁', randcount: 30, examtime: 30 },
    { typename: '职业道德与安全', randcount: 20, examtime: 20 },
  ].map((exam, index) => ({ unicode: `T${1001 + index}`, ...exam })),
)

/** Newest first. */
export const examResults = companyCollection(owner => {
  const faker = random(8)
  return aunties(owner)
    .slice(0, 64)
    .map(({ username, mobile }, index) => {
      // `examtime` also caps `usetime`, at sixty times as much: 20 gives 300 to 1200.
      const { typename, examtime } = faker.helpers.arrayElement(exams(owner))
      return {
        typename,
        username,
        mobile,
        usetime: faker.number.int({ min: 300, max: examtime * 60 }),
        examscore: faker.number.int({ min: 52, max: 100 }),
        createtime: officeTimeAgo(Math.floor((index + 0.3) * 0.8 * day)),
      }
    })
})
