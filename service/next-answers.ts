/** What shall happen to the next answer; it is what tests ask for with POST /service/next. */
export type NextAnswer = {
  /** Only for this endpoint, such as "user/login", or for "store", the object store. */
  path?: string
  /** For so many answers, 1 when left out. */
  times?: number
  /** Milliseconds. */
  delay?: number
  status?: number
  code?: number
  msg?: string
  body?: string
  data?: unknown
  /** Closes the connection without an answer. */
  drop?: boolean
  /** What was asked is done all the same: only the answer is spoilt. */
  kept?: boolean
}

const queue: NextAnswer[] = []

export const queueAnswer = (answer: NextAnswer) => queue.push({ times: 1, ...answer })

export const clearAnswers = () => queue.splice(0)

export function takeAnswer(path: string): NextAnswer {
  const index = queue.findIndex(answer => !answer.path || answer.path === path)
  const answer = queue[index]
  if (!answer) return {}
  answer.times = (answer.times ?? 1) - 1
  if (answer.times <= 0) queue.splice(index, 1)
  return answer
}
