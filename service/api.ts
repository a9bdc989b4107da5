import { Refusal } from './base/refusal'
import { now } from './base/time'
import { companyOf, staffStatuses, tokenOf, users } from './data/company/staff'
import type { Caller, Endpoints, Session } from './endpoint'
import { signature } from './signature'
import { noteReads, noteSent } from './travelled-keys'

type EndpointFile = { endpoints?: Endpoints<Session>; openEndpoints?: Endpoints<Caller> }

const files = import.meta.glob<EndpointFile>(['./endpoints/**/*.ts', '!**/*.test.ts'], {
  eager: true,
})

/** What the files of `endpoints/` export under one name. */
function collect<Sender>(of: (file: EndpointFile) => Endpoints<Sender> | undefined) {
  const all: Endpoints<Sender> = {}
  for (const file of Object.values(files)) {
    for (const [path, handler] of Object.entries(of(file) ?? {})) {
      if (path in all) throw new Error(`"${path}" is answered twice`)
      all[path] = handler
    }
  }
  return all
}

/** For everybody, and for those who are signed in. */
const openEndpoints = collect(file => file.openEndpoints)
const endpoints = collect(file => file.endpoints)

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
    const data = run(call, signingKey)
    noteSent(`${call.path} > `, data)
    return envelope(1, 'success', data)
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

  // The app gets most numbers with stars, and must not send them back in place of the real ones.
  if (/"\w*(mobile|phone)\w*":"[^"]*\*/.test(body)) throw new Refusal('手机号码不完整')
  const data = noteReads(`${path} < `, request.data) as never
  const openEndpoint = openEndpoints[path]
  if (openEndpoint) return openEndpoint(data, caller)

  // Behind the dot each sign-in has a number of its own.
  const owner = token?.trim().split('.')[0]
  const user = users().find(
    user => tokenOf(user) === owner && user.status === staffStatuses.enabled,
  )
  const company = user && companyOf(user)
  if (!company) throw new Refusal('登录已失效，请重新登录', 401)
  const endpoint = endpoints[path]
  if (!endpoint) throw new Refusal(`暂不支持该功能 (${path})`, 404)
  return endpoint(data, { ...caller, user, company })
}
