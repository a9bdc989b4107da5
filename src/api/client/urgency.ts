/**
 * Who waits for an answer decides when it is asked for. The lowest goes first, and each is read anew
 * whenever the next request is chosen: what comes into sight meanwhile moves up.
 */
export const urgency = {
  /** The user waits for it, or has asked for it with a tap. */
  inSight: 0,
  /** Names for codes, which fill in. */
  names: 1,
  outOfSight: 2,
}

const always = () => urgency.inSight

let current = always

/** That of a request made now. */
export const currentUrgency = () => current

/** Makes the requests that `ask` sends off at once, before its first `await`, as urgent as this. */
export function asking<T>(urgency: () => number, ask: () => T): T {
  const outer = current
  current = urgency
  try {
    return ask()
  } finally {
    current = outer
  }
}

/** Nothing that is asked later goes before it. */
export const askingNow = <T>(ask: () => T) => asking(always, ask)
