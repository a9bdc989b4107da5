import { now } from '../../base/time'
import type { Session } from '../../endpoint'
import type { Auntie } from './aunties'
import { auntieStatuses, aunties } from './aunties'

const statusNames = new Map([
  [auntieStatuses.waiting, '待岗'],
  [auntieStatuses.working, '上户中'],
  [auntieStatuses.training, '培训中'],
  [auntieStatuses.resting, '休假中'],
  [auntieStatuses.left, '转行'],
  [auntieStatuses.incomplete, '待完善'],
  [auntieStatuses.banned, '黑名单'],
])

/** Changes an auntie, and says so in the log. */
export function changeAuntie(
  auntie: Auntie,
  changes: Partial<Auntie>,
  content: string,
  { user }: Session,
) {
  Object.assign(auntie, changes, { updatetime: now() })
  auntie.log.unshift({ truename: user.truename, content, createtime: now() })
}

export function setStatus(auntie: Auntie, auntiestatus: number, reason: string, session: Session) {
  const names = [auntie.auntiestatus, auntiestatus].map(status => statusNames.get(status))
  const blackreson = auntiestatus === auntieStatuses.banned ? reason : ''
  const content = `修改状态：${names.join(' → ')}${reason && `，原因：${reason}`}`
  changeAuntie(auntie, { auntiestatus, blackreson }, content, session)
}

/**
 * 1 when name and card belong together, else 2. A card that was confirmed before fits that name
 * alone; any other fits every name, unless it ends in 0.
 */
export function nameStatus(cardid: string, username: string, session: Session) {
  if (!cardid) return 0
  const holder = aunties(session).find(
    auntie => auntie.cardid === cardid && auntie.cardidstatus === 1,
  )
  return (holder ? holder.username === username : !cardid.endsWith('0')) ? 1 : 2
}
