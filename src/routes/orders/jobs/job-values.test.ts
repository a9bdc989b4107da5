import { expect, test } from 'vitest'
import { JobType } from '#/models/values/job-type'
import { JobUnit } from '#/models/values/reference-values'
import { type JobValues, requestOf } from './job-values'

const perVisit: JobUnit = { code: 1002, name: '次' }

/** Both sections filled, as after trying one type and then another. */
const filled: Partial<JobValues> = {
  name: '保洁',
  doorPrice: 80,
  unit: perVisit,
  duration: 1.5,
  suitePrice: 300,
  subJobs: [{ code: 'E1' }],
  counts: { E1: 4 },
}

test.each([
  [{ type: JobType.times }, { type: 1, unitprice: 80, usemin: 1.5, minnum: 1 }],
  [
    { type: JobType.times, unit: JobUnit.hour, minimum: 2 },
    { type: 1, unitprice: 80, unit: 1001, usemin: 1, minnum: 2 },
  ],
  [
    { type: JobType.suite },
    { type: 2, unitprice: 300, servicelist: [{ employcode: 'E1', employnum: 4 }] },
  ],
  [{ type: JobType.period }, { type: 0 }],
])('a save holds only what belongs to the chosen type: %j', (chosen, sent) => {
  expect(requestOf({ ...filled, ...chosen })).toEqual({
    employname: '保洁',
    unit: 1002,
    servicelist: [],
    ...sent,
  })
})
