import { FormatError, integer, record, text, type ValueOf } from '#/base/records/record'
import { seconds } from '#/base/records/record-kinds'
import { LimitedTaskScheduler, Task } from '#/base/tasks/limited-task-scheduler'
import { ApiException, HttpStatusCodeException, TransportError } from './api-exceptions'
import { logRequest } from './request-log'
import { type HttpAnswer, send } from './send'
import { sign } from './signature'
import { currentUrgency } from './urgency'

/** What the client asks the rest of the app for, each time anew. */
interface ClientSettings {
  baseAddress(): string
  signingKey: string
  token(): string | undefined
  /** The head of the envelope: platform, app version, device and system. */
  device(): Promise<{ requesttype: string; version: string; device?: string; os?: string }>
  /** Writes requests and answers to the console. */
  logging: boolean
}

const Answer = record({ code: integer, msg: text, time: seconds })

/** The answer's envelope; what `data` holds is for the endpoint to read. */
type Answer = ValueOf<typeof Answer> & { data?: unknown }

export interface PostOptions {
  /** False for what is asked before anybody has signed in. */
  token?: boolean
  /** Milliseconds that the service may take once it has the body. */
  answerWithin?: number
}

class ApiTask extends Task<Answer> {
  constructor(
    readonly path: string,
    readonly data: unknown,
    readonly token: string | undefined,
    readonly answerWithin: number | undefined,
    override readonly urgency = currentUrgency(),
  ) {
    super()
  }
}

/** The one way to the service: signed calls, one at a time, first those for which somebody waits. */
class ApiClient extends LimitedTaskScheduler<Answer, ApiTask> {
  #settings?: ClientSettings

  setup(settings: ClientSettings) {
    this.#settings = settings
  }

  post(path: string, data: unknown, { token = true, answerWithin }: PostOptions = {}) {
    // The token of now: a call made before the sign-in ended must not go out with the new one.
    const ownToken = token ? this.#settings?.token() : undefined
    const task = new ApiTask(path, data, ownToken, answerWithin)
    this.enqueue(task)
    return task.completion as Promise<Answer>
  }

  protected async execute({ path, data, token, answerWithin }: ApiTask): Promise<Answer> {
    const settings = this.#settings
    if (!settings) throw new Error('The API client has not been set up')

    const device = await settings.device().catch(() => {
      throw new TransportError('other', '无法读取设备信息', true)
    })
    const body = JSON.stringify({
      ...device,
      time: Math.floor(Date.now() / 1000),
      vmstr: nonce(),
      data,
    })
    const headers: Record<string, string> = {
      'Content-Type': 'application/json; charset=utf-8',
      sign: sign(body, settings.signingKey, token),
    }
    if (token?.trim()) headers.token = token

    const address = settings.baseAddress() + path
    const answer = await send({ address, headers, body, answerWithin })
    if (settings.logging) logRequest(path, body, answer)
    return FormatError.within(path, () => judge(answer))
  }
}

export const apiClient = new ApiClient()

function nonce() {
  return String(Math.floor(Math.random() * 1e10))
}

function judge({ status, statusText, text: body }: HttpAnswer): Answer {
  const statusMessage = `Http status error [${status}]`
  if (status < 200 || status > 299) {
    // What broke down at work may have done some of it, or all.
    throw new TransportError('status', statusMessage, status < 500)
  }
  if (status !== 200) throw new HttpStatusCodeException(status, statusText || statusMessage)

  const json = parse(body)
  const answer = Answer.read(json)
  // That is no refusal: what stands before the service may answer so for it.
  if (answer?.code === undefined && !answer?.msg) throw new FormatError('code', json)
  if (answer?.code !== 1) throw new ApiException(answer?.code, answer?.msg || '发生未知错误')
  return { ...answer, data: (json as Answer).data }
}

function parse(body: string): unknown {
  try {
    return JSON.parse(body)
  } catch {
    throw new FormatError('JSON', body)
  }
}
