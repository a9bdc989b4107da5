/*
 * Runs handle behind a real server and talks to it over HTTP. The tests share that server, its
 * address and the queue of next answers, so a test has to use up or reset whatever it queues, or
 * the next one meets it.
 */
import { once } from 'node:events'
import { createServer, request, type Server } from 'node:http'
import type { AddressInfo } from 'node:net'
import { afterAll, beforeAll, expect, test } from 'vitest'
import { handle } from './http'

let server: Server
let address: string
/**
 * What handle made of the latest request, kept so that a test can wait for it even when the client
 * has gone.
 */
let handled: Promise<unknown>

beforeAll(async () => {
  server = createServer((request, response) => {
    handled = handle(request, response, 'key')
  })
  // Port 0 lets the system pick a free one, which is known only once the server listens.
  await new Promise<void>(resolve => server.listen(0, resolve))
  address = `http://localhost:${(server.address() as AddressInfo).port}`
})

afterAll(() => server.close())

const post = (path: string, body: object) =>
  fetch(address + path, { method: 'POST', body: JSON.stringify(body) })

test('the next answer of an endpoint can be spoilt, any page may read it, and a reset ends that', async () => {
  await post('/service/next', { path: 'user/login', status: 500, times: 2 })
  await post('/service/next', { path: 'user/login', code: 5, msg: '稍后再试' })
  // Without a path it fits any endpoint. The two entries before it are for user/login alone, so
  // user/info passes them over and takes this one.
  await post('/service/next', { data: { total: 3 } })
  expect(await (await post('/api/v1/user/info', {})).json()).toMatchObject({ data: { total: 3 } })
  // The first entry answers twice with 500; then the second gives its code 5 in the body, under a
  // status of 200.
  for (const status of [500, 500, 200]) {
    const answer = await post('/api/v1/user/login', {})
    expect(answer.status).toBe(status)
    expect(answer.headers.get('access-control-allow-origin')).toBe('*')
  }
  await post('/service/next', { drop: true })
  await expect(post('/api/v1/user/info', {})).rejects.toThrow()
  await post('/service/next', { drop: true })
  await post('/service/reset', {})
  expect((await post('/api/v1/user/info', {})).status).toBe(200)
})

test('an upload that the app gives up halfway is no error of the service', async () => {
  // Destroying the request raises an error on this side too, which would fail the run if nobody
  // listened.
  const upload = request(`${address}/store/`, { method: 'POST' }).on('error', () => {})
  upload.write('half')
  // The server must have begun with the request; before that, handled would not belong to it.
  await once(server, 'request')
  upload.destroy()
  await expect(handled).resolves.toBeDefined()
})

test.each([
  ['origin', 'https://elsewhere.cn'],
  ['sec-fetch-site', 'cross-site'],
])('a request with %s %s cannot steer the service', async (name, value) => {
  const answer = await fetch(`${address}/service/codes`, { headers: { [name]: value } })
  expect(answer.status).toBe(403)
})
