/*
 * Keeps uploaded files in memory and lets them in with a signed permit. uploadPermit hands out a
 * policy and its signature; receiveObject reads the form that brings them back, spoils the answer
 * if one is queued for "store", and leaves the checks and the storing to put. A stored file is
 * found again under the key that the form named.
 */
import { createHmac } from 'node:crypto'
import type { IncomingMessage } from 'node:http'
import { setTimeout } from 'node:timers/promises'
import { collection } from '../base/memory'
import { now } from '../base/time'
import type { Answer } from '../http'
import { takeAnswer } from '../next-answers'

const accessid = 'local-store'
const dir = 'upload/'

const objects = collection(() => new Map<string, { type: string; body: Buffer }>())

export const storedObject = (key: string) => objects().get(key)

/**
 * Signs the encoded text of the policy, not its contents, so put can compare without decoding it
 * first.
 */
const sign = (policy: string) => createHmac('sha1', 'store secret').update(policy).digest('base64')

/** Leave to upload for the next five minutes. */
export function uploadPermit() {
  const expire = now() + 300
  const expiration = new Date(expire * 1000)
  const policy = btoa(JSON.stringify({ expiration, conditions: [['starts-with', '$key', dir]] }))
  return { accessid, policy, signature: sign(policy), expire, dir }
}

/** Takes a posted form. A delay is spread over the reading; a drop comes halfway, unless the file is kept. */
export async function receiveObject(request: IncomingMessage): Promise<Answer> {
  // Taken before the first byte is read, so an upload that breaks off has used up its queued
  // answer all the same.
  const { delay = 0, drop, status, kept } = takeAnswer('store')
  const size = Number(request.headers['content-length'])
  const chunks: Buffer[] = []
  let received = 0
  // Leaving the loop early would otherwise destroy the request, and its connection with it, before
  // the cut answer could begin.
  for await (const chunk of request.iterator({ destroyOnReturn: false })) {
    chunks.push(chunk)
    received += chunk.length
    // Each chunk waits for its share: with a delay of 1000, a quarter of the file takes 250
    // milliseconds.
    if (delay) await setTimeout((delay * chunk.length) / size)
    if (drop && !kept && received >= size / 2) return { cut: true }
  }
  if (status && !kept) return { status }
  // The content type carries the boundary between the fields, without which formData cannot take
  // the body apart.
  const headers = { 'content-type': request.headers['content-type'] ?? '' }
  const form = await new Response(Buffer.concat(chunks), { headers }).formData()
  const answer = await put(form, request.headers['x-oss-forbid-overwrite'] === 'true')
  // The file has been through put by now; only the answer is replaced.
  return kept ? { cut: drop, status } : answer
}

async function put(form: FormData, forbidOverwrite: boolean): Promise<Answer> {
  // A missing field becomes the text "null", which then fails the comparisons below.
  const field = (name: string) => String(form.get(name))
  // The file has to be the last field. An empty form has no last field and is refused with 400 as
  // well.
  const [lastName, file] = [...form].at(-1) ?? []
  const key = field('key')
  if (lastName !== 'file' || typeof file !== 'object') return refusal(400, 'InvalidArgument')
  if (field('OSSAccessKeyId') !== accessid) return refusal(403, 'InvalidAccessKeyId')
  // Has to come before the policy is parsed: JSON.parse would throw on text that is no policy.
  if (field('Signature') !== sign(field('policy'))) return refusal(403, 'SignatureDoesNotMatch')
  const isExpired = Date.parse(JSON.parse(atob(field('policy'))).expiration) < Date.now()
  if (isExpired || !key.startsWith(dir)) return refusal(403, 'AccessDenied')
  // Without the header a second upload under the same key replaces the first.
  if (forbidOverwrite && objects().has(key)) return refusal(409, 'FileAlreadyExists')
  objects().set(key, { type: file.type, body: Buffer.from(await file.arrayBuffer()) })
  return { status: 204 }
}

const refusal = (status: number, code: string): Answer => ({
  status,
  type: 'application/xml',
  body: `<Error><Code>${code}</Code></Error>`,
})
