/** What another app would get. */
export interface Handover {
  app: string
  action: string
  title?: string
  text?: string
  address?: string
  picture?: string
  /** What it is asked to pay, in yuan. */
  amount?: string
  /** It is what that app would give back. */
  isAnswer?: boolean
}

/** True accepts, false refuses; nothing when the user has left. */
type Ask = (handover: Handover) => Promise<boolean | undefined>

let ask: Ask = async () => false

/** Says how to show what another app would get, and how to ask what that app is to answer. */
export function setStandIn(show: Ask) {
  ask = show
}

export const askStandIn: Ask = handover => ask(handover)

/** Takes the place of an app that a browser cannot reach. Fails when that app is to refuse. */
export async function standIn(handover: Handover) {
  if (!(await ask(handover))) throw new Error(`${handover.app} refused`)
}
