/*
 * Holds the display names for the urgency and status numbers of an auntie.
 */
import { areaName, areaOfCard } from '../data/areas'
import { type Auntie, aunties, newAuntie } from '../data/aunties'
import { contracts } from '../data/contracts'
import { jobNames, jobs } from '../data/jobs'
import { type Endpoints, find, type Paging, paged, remove, type Session } from '../endpoint'
import { nextNumber } from '../memory'
import { dayText, midnight, now } from '../time'
import { type AuntieFilter, matches, order } from './auntie-filter'

const urgencies: Record<number, string> = { 0: '普通', 5: '紧急', 10: '置顶', 999: '投诉' }

/**
 * The brackets are needed because a bare negative number cannot be a property key; statuses[-1]
 * still finds the entry.
 */
const statuses: Record<number, string> = {
  0: '待岗',
  1: '上户中',
  2: '培训中',
  3: '休假中',
  4: '转行',
  5: '待完善',
  [-1]: '黑名单',
}
