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
  'count of E1': 4,
}

test.each([
  [{ type: JobType.times }, { price: 80, duration: 1.5, minimum: 1 }],
  [
    { type: JobType.times, unit: JobUnit.hour, minimum: 2 },
    { price: 80, unitId: 1001, duration: 1, minimum: 2 },
  ],
  [{ type: JobType.suite }, { price: 300, subJobs: [{ code: 'E1', quantity: 4 }] }],
  [{ type: JobType.period }, {}],
])('a save holds only what belongs to the chosen type: %j', (chosen, sent) => {
  expect(requestOf({ ...filled, ...chosen })).toEqual({
    name: '保洁',
    type: chosen.type,
    unitId: 1002,
    subJobs: [],
    ...sent,
  })
})
