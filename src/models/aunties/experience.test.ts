/*
 * Pins how an experience reads when parts of it are missing, and that an unlisted job keeps its
 * code.
 */
import { expect, test } from 'vitest'
import { experienceText, toExperience } from './experience'

/**
 * Months count from 0, so this is March.
 */
const start = new Date(2019, 2, 1)
const job = { name: '保洁' }

// Without a comment the job keeps its comma, as `trim` takes only the blank after it.
test.each([
  [{ start, job, comment: '家庭保洁 ' }, '从2019年03月至今\n保洁, 家庭保洁'],
  [{ start, end: new Date(2020, 11, 1), job }, '从2019年03月至2020年12月\n保洁,'],
  [{ comment: '照顾老人' }, '照顾老人'],
])('writes an experience with what is known of it', (experience, text) => {
  expect(experienceText(experience)).toBe(text)
})

test('a job that the list lacks is kept for the next save, and leaves no gap in the text', () => {
  const experience = toExperience({ id: 1, jobCode: 'E9', comment: '照顾老人' }, [])
  expect([experience.job?.code, experienceText(experience)]).toEqual(['E9', '照顾老人'])
})
