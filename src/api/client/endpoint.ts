import { FormatError, type Kind } from '#/base/records/record'
import { apiClient } from './api-client'
import { TransportError } from './api-exceptions'
import { changes, type Topic } from './changes'

/** For an endpoint that is asked or answers without any fields: what `data` holds does not count. */
export const NoContent: Kind<Record<never, never>> = {
  read: () => ({}),
  write: () => ({}),
  absent: () => ({}),
}

export interface EndpointOptions {
  /** False for what is asked before anybody has signed in. */
  token?: boolean
  /** What is stale after this call: whoever shows it loads it anew. */
  changes?: readonly Topic[]
}

/** Refuses a key that the record does not have, also where the request was built in a variable. */
type Exact<Given, Request> = Given & { [K in Exclude<keyof Given, keyof Request>]?: never }

interface Operation<Request, Answer> {
  <Given extends Request = Request>(
    ...content: Partial<Request> extends Request
      ? [content?: Exact<Given, Request>]
      : [content: Exact<Given, Request>]
  ): Promise<Answer>
  /** Cannot be called: it lets the answer's type be inferred where the operation is handed on. */
  (content: never): Promise<Answer>
}

/**
 * An operation of the service: takes the request record, gives the answer record.
 *
 *     info: endpoint('user/info', NoContent, InfoResponseContent)
 *     newStore: endpoint('company/storeadd', StoreContent, NoContent, { changes: ['stores'] })
 *
 * An answer that is a bare number or text is read by that kind in place of a record. Failures are
 * passed on as they are; `useLoad`, `PagedList`, `saveForm` and `runWithOverlay` tell the user.
 */
export function endpoint<TRequest, TAnswer>(
  path: string,
  request: Kind<TRequest>,
  answer: Kind<TAnswer>,
  { token, changes: topics }: EndpointOptions = {},
) {
  async function post(content: TRequest) {
    try {
      const { data } = await apiClient.post(path, request.write(content), { token })
      if (topics) changes.announce(...topics)
      return data
    } catch (error) {
      // The service got the request, and may have carried it out.
      const isUnsure = error instanceof TransportError && error.kind === 'receiveTimeout'
      if (topics && isUnsure) changes.announce(...topics)
      throw error
    }
  }

  function read(data: unknown) {
    const value = (data == null ? undefined : answer.read(data)) ?? answer.absent?.()
    if (value === undefined) throw new FormatError('内容', data)
    return value
  }

  const operation = async (content = {} as TRequest) => {
    const data = await post(content)
    return FormatError.within(path, () => read(data))
  }
  return operation as Operation<TRequest, TAnswer>
}
