import type { Answer } from '../http'

/** The part of a file that was asked for: without it a video cannot be wound. */
export function inRange(file: { type: string; body: string | Buffer }, range = ''): Answer {
  const [, from, to] = /^bytes=(\d*)-(\d*)$/.exec(range) ?? []
  if (!from && !to) return { ...file, headers: { 'accept-ranges': 'bytes' } }
  const body = Buffer.from(file.body)
  const size = body.length
  const start = from ? Number(from) : Math.max(0, size - Number(to))
  const end = from && to ? Math.min(Number(to), size - 1) : size - 1
  if (start > end) return { status: 416, headers: { 'content-range': `bytes */${size}` } }
  return {
    status: 206,
    type: file.type,
    body: body.subarray(start, end + 1),
    headers: { 'content-range': `bytes ${start}-${end}/${size}` },
  }
}
