import { FormatError, type Kind } from '#/base/records/record'
import { apiClient, type PostOptions } from './api-client'
import { ApiException, NotRepeatedError, TransportError, UnsureError } from './api-exceptions'
import { changes, type Topic } from './changes'
import { type Sending, type Step, sendings } from './sendings'
import { askingNow } from './urgency'

/** For an endpoint that is asked or answers without any fields: what `data` holds does not count. */
export const NoContent: Kind<Record<never, never>> = {
  read: () => ({}),
  write: () => ({}),
  absent: () => ({}),
}

/** Refuses a key that the record does not have, also where the request was built in a variable. */
type Exact<Given, Request> = Given & {
  [K in keyof Given]: K extends keyof Request ? unknown : never
}

interface Saving<Request, Answer> extends Operation<Request, Answer> {
  /** Asks about a repetition ahead of the save, where a step comes in between. */
  maySend(content: Request, step: Step): ReturnType<Step>
}

interface Operation<Request, Answer> {
  /** Cannot be called: it lets the answer's type be inferred where the operation is handed on. */
  (content: never): Promise<Answer>
  <Given extends Request = Request>(
    ...content: Partial<Request> extends Request
      ? [content?: Exact<Given, Request>]
      : [content: Exact<Given, Request>]
  ): Promise<Answer>
}

/**
 * An operation that may run twice without harm, and makes nothing stale: takes the request record,
 * gives the answer record.
 *
 *     info: question('user/info', NoContent, InfoResponseContent)
 *
 * An answer that is a bare number or text is read by that kind in place of a record. Failures are
 * passed on as they are; `useLoad`, `PagedList`, `useSave` and `runWithOverlay` tell the user.
 */
export function question<TRequest, TAnswer>(
  path: string,
  request: Kind<TRequest>,
  answer: Kind<TAnswer>,
  options?: PostOptions,
) {
  function read(data: unknown) {
    const value = (data == null ? undefined : answer.read(data)) ?? answer.absent?.()
    if (value === undefined) throw new FormatError('内容', data)
    return value
  }

  const operation = async (content = {} as TRequest) => {
    const { data } = await apiClient.post(path, request.write(content), options)
    return FormatError.within(path, () => read(data))
  }
  return operation as Operation<TRequest, TAnswer>
}

const answerWithin = 15_000

/** A `question` that has something made, read or counted, if only a link: it waits as long as a save. */
export const slowQuestion: typeof question = (path, request, answer, options) =>
  question(path, request, answer, { answerWithin, ...options })

interface SaveOptions<Request> extends PostOptions {
  /** Where the user finds what was sent, if the service takes each press of a button for a new one. */
  foundIn?: string
  /** See `setting`. */
  isRepeatable?: boolean
  /** What may differ when the same is entered anew, such as the path of a photo: it tells no two apart. */
  varying?: readonly (keyof Request)[]
}

/** The service has refused it or never got it. */
const isUndone = (error: unknown) =>
  error instanceof ApiException || (error instanceof TransportError && error.isUndone)

/**
 * An operation that must not run twice by mistake, or after which something is stale: whoever shows
 * one of its topics loads it anew.
 *
 *     newStore: save('company/storeadd', StoreContent, NoContent, ['stores'])
 *
 * Fails with an `UnsureError` where it may have been carried out all the same. Whoever then sends the
 * same again is asked first, from whatever screen.
 */
export function save<TRequest, TAnswer>(
  path: string,
  request: Kind<TRequest>,
  answer: Kind<TAnswer>,
  topics: readonly Topic[],
  { foundIn, isRepeatable, varying = [], ...options }: SaveOptions<NoInfer<TRequest>> = {},
) {
  // Who gives up on a save does not know whether it was carried out.
  const send = slowQuestion(path, request, answer, options)
  const ignored = Object.fromEntries(varying.map(key => [key, undefined]))
  const sendingOf = (content: TRequest): Sending => ({
    path,
    content: { ...content, ...ignored },
    isRepeatable,
  })
  const maySend = (content: TRequest, step: Step) =>
    sendings.mayRepeat(sendings.find(sendingOf(content)), step)
  const operation = async (content: never) => {
    const sending = sendingOf(content)
    const earlier = sendings.find(sending)
    // What is new goes out at once, in its turn.
    if (earlier && !(await sendings.mayRepeat(earlier))) throw new NotRepeatedError()
    try {
      const answer = await askingNow(() => send(content))
      if (foundIn) sendings.keep({ ...sending, foundIn, answer, earlier })
      changes.announce(...topics)
      return answer
    } catch (error) {
      if (isUndone(error)) {
        // What the service refuses may no longer be as it is shown: a colleague has changed it.
        if (error instanceof ApiException && error.code !== 401) changes.announce(...topics)
        throw error
      }
      sendings.keep(sending)
      // The user looks whether it was carried out: old data would say that it was not.
      changes.discard(...topics)
      // Whoever looks at once may see too little: a slow service can still be at work.
      setTimeout(() => changes.announce(...topics), answerWithin)
      throw new UnsureError(error, sending)
    }
  }
  return Object.assign(operation, { maySend }) as Saving<TRequest, TAnswer>
}

/** A `save` of a state, which may be set twice without harm: nobody is asked about that. */
export const setting = <TRequest>(
  path: string,
  request: Kind<TRequest>,
  topics: readonly Topic[],
) => save(path, request, NoContent, topics, { isRepeatable: true })
