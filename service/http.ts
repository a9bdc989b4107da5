/*
 * Answers the requests under the service's own addresses. handle finds the area whose prefix
 * begins the path and gives it the rest; the area returns an Answer, a plain description that
 * handle turns into status, headers and body. Answers queued by a test are taken inside the areas
 * for endpoints and uploads, where they delay, replace or break off the usual one. Nothing is
 * written before the area has finished, so an error thrown there leaves the response unbegun.
 */
import { readFile } from 'node:fs/promises'
import type { IncomingMessage, ServerResponse } from 'node:http'
import { extname } from 'node:path'
import { text } from 'node:stream/consumers'
import { setTimeout } from 'node:timers/promises'
import { answer, envelope } from './api'
import { reset } from './base/memory'
import { Refusal } from './base/refusal'
import { captchas } from './data/company/captchas'
import { trades } from './data/shops/trades'
import { receiveObject, storedObject } from './files/object-store'
import { picture } from './files/pictures'
import { inRange } from './files/range'
import { clearAnswers, queueAnswer, takeAnswer } from './next-answers'
import { shopPages } from './pages/shop-pages'
import { site } from './pages/site'
import { travelledKeys } from './travelled-keys'

/**
 * What is left out gets a default in handle: status 200, HTML as type and no body. An empty Answer
 * is therefore a success, while undefined means 404.
 */
export type Answer = {
  status?: number
  headers?: Record<string, string>
  type?: string
  body?: string | Buffer
  /** Closes the connection instead. */
  drop?: boolean
  /** Breaks off once it has begun: after a drop a browser may ask again by itself. */
  cut?: boolean
}

/** Answers whatever is asked under the service's own addresses. */
export async function handle(
  request: IncomingMessage,
  response: ServerResponse,
  signingKey: string,
) {
  const { pathname } = new URL(request.url ?? '', 'http://localhost')
  // The first prefix that fits wins, in the order in which areas lists them. When none fits, area
  // is empty, no handler is found and the answer is 404.
  const area = Object.keys(areas).find(area => pathname.startsWith(area)) ?? ''
  const path = pathname.slice(area.length)
  // Refused before the area is called, so nothing has been queued, reset or settled.
  if (area.startsWith('/service/') && isFromElsewhere(request)) return response.writeHead(403).end()
  function hungUp(error: unknown): Answer {
    // The app has stopped waiting. That is no fault of the service, which Vite would lay over the page.
    if (error === request.errored) return { drop: true }
    throw error
  }
  // A browser's question before the real request gets the headers alone. It never reaches the
  // area, so it cannot use up a queued answer.
  const isQuestion = request.method === 'OPTIONS'
  const answer = isQuestion ? {} : await areas[area]?.(path, request, signingKey).catch(hungUp)
  // Has to come before writeHead: the client shall see a closed connection and no status at all.
  if (answer?.drop) return request.socket.destroy()
  response.writeHead(answer ? (answer.status ?? 200) : 404, {
    'access-control-allow-origin': '*',
    'access-control-allow-headers': '*',
    'access-control-max-age': '600',
    'content-type': answer?.type ?? 'text/html; charset=utf-8',
    'cache-control': area === '/files/' ? 'max-age=604800' : 'no-cache',
    ...answer?.headers,
  })
  // The headers and one space go out first, and the connection is destroyed once they are written,
  // so the client sees an answer that began and broke off.
  if (answer?.cut) response.write(' ', () => response.destroy())
  else response.end(answer?.body)
}

/** Any page may call the endpoints, but only the app's own may steer the service or read its codes. */
function isFromElsewhere({ headers }: IncomingMessage) {
  const isForeign = !!headers.origin && !headers.origin.endsWith(`//${headers.host}`)
  // Fits "cross-site" and "same-site", but not "same-origin" or "none". A missing header becomes
  // the text "undefined", which does not fit either.
  return isForeign || /site$/.test(String(headers['sec-fetch-site']))
}

/** The web host's own pictures, and what stands in for them. */
const statics: Record<string, string> = {
  'default.png': 'jobs/broom.png',
  'mdmshare.jpg': 'logos/video-camera.png',
  'servicebindqrcode.jpg': 'codes/bind-worker.png',
}

type Area = (path: string, request: IncomingMessage, signingKey: string) => Promise<Answer>

/**
 * Order matters where one prefix begins another: "/webapp/data/" has to stand before "/webapp/",
 * or its requests would be looked up as files.
 */
const areas: Record<string, Area> = {
  '/api/v1/': async (path, request, signingKey) => {
    // The body is read before an answer is taken from the queue, so a request that breaks off
    // while it is sent uses none up.
    const call = {
      path,
      body: await text(request),
      sign: String(request.headers.sign),
      token: request.headers.token?.toString(),
      origin: `http://${request.headers.host}`,
    }
    const { delay, drop, kept, status, body, code, msg = '', data } = takeAnswer(path)
    if (delay) await setTimeout(delay)
    // The call is carried out for its effects and its result is thrown away. The answer is cut
    // rather than dropped, so that the browser does not ask again and do it twice.
    if (drop && kept) {
      answer(call, signingKey)
      return { cut: true }
    }
    // Compared with undefined because an empty body is a valid choice.
    if (drop || status || body !== undefined) return { drop, status, body }
    // The endpoint is not called here. With data alone the code is 1, so { data: { total: 3 } }
    // arrives in the usual envelope.
    if (code !== undefined || data !== undefined) return json(envelope(code ?? 1, msg, data))
    return json(answer(call, signingKey))
  },

  '/service/next': async (_, request) => {
    queueAnswer(JSON.parse(await text(request)))
    return json({})
  },

  '/service/reset': async () => {
    reset()
    clearAnswers()
    return json({})
  },

  '/service/codes': async () => json(Object.fromEntries(captchas())),

  '/service/travelled-keys': async () => json(travelledKeys()),

  '/service/trades/': async (tradeNo, { method }) => {
    const trade = trades().get(tradeNo)
    if (!trade) return { status: 404 }
    // Only a POST settles the trade; any other method just shows it. When settle reports false,
    // the answer is 409.
    if (method === 'POST' && !trade.settle()) return { status: 409 }
    return json(trade.shown())
  },

  '/store/': (_, request) => receiveObject(request),

  '/files/': async (path, request) => {
    // Uploaded files come first; picture is asked only when no object has this key.
    const file = storedObject(path) ?? (await picture(path))
    return file ? inRange(file, request.headers.range) : { status: 404 }
  },

  '/statics/employimg/': async path => (await picture(statics[path] ?? '')) ?? { status: 404 },

  '/statics/img/': async path => (await picture(statics[path] ?? '')) ?? { status: 404 },

  '/html/': path => page(`html/${path}`),

  '/index/': async (path, { url = '' }) => {
    // A company's code may follow the name of the page.
    const name = path.split('/', 2).join('/')
    // Only the first two parts of the path name the page: "a/b/42" finds "a/b".
    const body = shopPages[name]?.(new URL(url, 'http://localhost').searchParams)
    return body ? { body } : { status: 404, body: '页面不存在' }
  },

  '/pdfviewer/': path => page(`pdfviewer/${path}`),

  '/webapp/data/': async (path, request) => {
    // The first part names the page and the others are handed to it as codes.
    const [page = '', ...codes] = path.split('/')
    const form = request.method === 'POST' ? JSON.parse(await text(request)) : {}
    try {
      return json(site[page]?.(codes, form))
    } catch (error) {
      // Links outlive what they lead to.
      if (error instanceof Refusal) return { status: 404, body: error.message }
      throw error
    }
  },

  '/webapp/': path => page(`webapp/${path || 'index.html'}`),
}

const json = (value: unknown): Answer => ({
  type: 'application/json; charset=utf-8',
  body: JSON.stringify(value),
})

/**
 * Any other extension has no entry here, and handle then sends it as HTML.
 */
const types: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.js': 'text/javascript; charset=utf-8',
}

/**
 * Reads a file below web. Whatever keeps it from being read, a missing file or a folder, ends as
 * the same 404.
 */
async function page(path: string): Promise<Answer> {
  try {
    const body = await readFile(new URL(`./web/${path}`, import.meta.url))
    return { type: types[extname(path)], body }
  } catch {
    return { status: 404, body: '页面不存在' }
  }
}
