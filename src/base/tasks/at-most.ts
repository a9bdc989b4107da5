import { wait } from './wait'

/**
 * Lets so many pieces of work run at a time, in the order in which they came. One that hangs gives its
 * turn to the next after `patience` milliseconds, and goes on.
 */
export function atMost(limit: number, patience: number) {
  const waiting: (() => void)[] = []
  let running = 0

  return async function inTurn<T>(work: () => Promise<T>): Promise<T> {
    if (running < limit) running++
    else await new Promise<void>(resolve => waiting.push(resolve))
    const result = work()
    const next = () => {
      const start = waiting.shift()
      if (start) start()
      else running--
    }
    Promise.race([result, wait(patience)]).then(next, next)
    return result
  }
}
