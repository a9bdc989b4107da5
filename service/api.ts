import { companyOf, users } from './data/staff'
import { type Caller, type Endpoints, Refusal, type Session } from './endpoint'
import { auntieEndpoints } from './endpoints/auntie'
import { auntiecommentEndpoints } from './endpoints/auntiecomment'
import { baseinfoEndpoints, openBaseinfoEndpoints } from './endpoints/baseinfo'
import { companyEndpoints } from './endpoints/company'
import { companymessageEndpoints } from './endpoints/companymessage'
import { customerEndpoints } from './endpoints/customer'
import { employEndpoints } from './endpoints/employ'
import { examEndpoints } from './endpoints/exam'
import { financeEndpoints } from './endpoints/finance'
import { remindEndpoints } from './endpoints/remind'
import { serviceorderEndpoints } from './endpoints/serviceorder'
import { openSmsEndpoints } from './endpoints/sms'
import { statisticsEndpoints } from './endpoints/statistics'
import { openUserEndpoints, tokenOf, userEndpoints } from './endpoints/user'
import { signature } from './signature'
import { now } from './time'

const openEndpoints: Endpoints<Caller> = {
  ...openUserEndpoints,
  ...openSmsEndpoints,
  ...openBaseinfoEndpoints,
}

const endpoints: Endpoints<Session> = {
  ...userEndpoints,
  ...companyEndpoints,
  ...baseinfoEndpoints,
  ...employEndpoints,
  ...financeEndpoints,
  ...companymessageEndpoints,
  ...remindEndpoints,
  ...statisticsEndpoints,
  ...auntieEndpoints,
  ...examEndpoints,
  ...auntiecommentEndpoints,
  ...customerEndpoints,
  ...serviceorderEndpoints,
}

export type Call = {
  path: string
  /** The request envelope as JSON text. */
  body: string
  sign: string
  token?: string
  origin: string
}

/** The answer envelope to a call; what a handler refuses or breaks is told in its `code`. */
export function answer(call: Call, signingKey: string) {
  try {
    return envelope(1, 'success', run(call, signingKey))
  } catch (error) {
    if (error instanceof Refusal) return envelope(error.code, error.message)
    console.error(call.path, error)
    return envelope(500, '服务器内部错误')
  }
}

export const envelope = (code: number, msg: string, data: unknown = {}) => ({
  code,
  msg,
  time: now(),
  data,
})

function run({ path, body, sign, token, origin }: Call, signingKey: string) {
  const request = JSON.parse(body)
  if (sign !== signature(request, signingKey, token)) throw new Refusal('签名错误', 403)
  const caller: Caller = {
    device: request.device ?? '浏览器',
    origin,
    file: path => path && `${origin}/files/${path}`,
  }

  const openEndpoint = openEndpoints[path]
  if (openEndpoint) return openEndpoint(request.data as never, caller)

  const user = users().find(user => tokenOf(user) === token?.trim() && user.status === 1)
  const company = user && companyOf(user)
  if (!company) throw new Refusal('登录已失效，请重新登录', 401)
  const endpoint = endpoints[path]
  if (!endpoint) throw new Refusal(`暂不支持该功能 (${path})`, 404)
  return endpoint(request.data as never, { ...caller, user, company })
}
