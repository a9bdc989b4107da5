import { FormatError, type Kind, record } from '#/base/record'
import { apiClient } from './api-client'

/** For an endpoint that is asked or answers without any fields. */
export const NoContent = record({})

/**
 * An operation of the service: takes the request record, gives the answer record.
 *
 *     info: endpoint('user/info', NoContent, InfoResponseContent)
 *
 * An answer that is a bare number or text is read by that kind in place of a record. Failures are
 * passed on as they are; screens hand the promise to `authorized` or `runWithOverlay`.
 */
export function endpoint<TRequest, TAnswer>(
  path: string,
  request: Kind<TRequest>,
  answer: Kind<TAnswer>,
  options?: { token: boolean },
) {
  return async (content: TRequest = {} as TRequest): Promise<TAnswer> => {
    const { data } = await apiClient.post(path, request.write(content), options)
    const value = data == null && (answer as unknown) === NoContent ? {} : data
    if (value == null) throw new FormatError('内容', data)
    return answer.read(value) as TAnswer
  }
}
