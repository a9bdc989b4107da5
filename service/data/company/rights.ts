/*
 * Checks what the session's user may do: two functions answer with a boolean, while
 * requireAdministrator throws and so belongs before any change.
 */
import { Refusal } from '../../base/refusal'
import type { Session } from '../../endpoint'
import { roles } from './staff'

export const isAdministrator = ({ user }: Session) => user.masterstatus === roles.administrator

export function requireAdministrator(session: Session) {
  if (!isAdministrator(session)) throw new Refusal('仅管理员可以操作')
}

/**
 * A list of [102, 103] admits to 103 but not to 101.
 */
export const mayEnter = ({ user: { storelist } }: Session, storeid: number) =>
  storelist.includes(0) || storelist.includes(storeid)
