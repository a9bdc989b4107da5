import { wait } from './wait'

interface Patience {
  /** Milliseconds for work that has told of no progress. */
  silent: number
  /** For any other. */
  longest: number
}

/**
 * Lets so many pieces of work run at a time, in the order in which they came. One that hangs gives its
 * turn to the next, and goes on.
 */
export function atMost(limit: number, { silent, longest }: Patience) {
  const waiting: (() => void)[] = []
  let running = 0

  return async function inTurn<T>(work: (onProgress: () => void) => Promise<T>): Promise<T> {
    if (running < limit) running++
    else await new Promise<void>(resolve => waiting.push(resolve))
    let isMoving = false
    const result = work(() => {
      isMoving = true
    })
    const hangs = async () => {
      await wait(silent)
      if (isMoving) await wait(longest - silent)
    }
    const next = () => {
      const start = waiting.shift()
      if (start) start()
      else running--
    }
    Promise.race([result, hangs()]).then(next, next)
    return result
  }
}
