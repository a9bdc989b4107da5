import type { Download } from '#/platform/network/http-device'

/** A picture that is being shown. */
export interface Picture {
  address: string
  blob: Blob
  /** Of one that comes from the network: until when it need not be asked for again. */
  validUntil?: number
}

/** The cache that holds the bytes of pictures for later runs. */
export const storeName = 'pictures'

const week = 7 * 24 * 60 * 60 * 1000

/** On a phone the page downloads for the worker, which cannot reach the phone's own way. */
let page: MessagePort | undefined

export function downloadThrough(port: MessagePort) {
  page = port
}

async function askPage(port: MessagePort, address: string) {
  const { port1, port2 } = new MessageChannel()
  port.postMessage(address, [port2])
  const { data } = await new Promise<MessageEvent<Download | undefined>>(resolve => {
    port1.onmessage = resolve
  })
  port1.close()
  if (!data) throw new Error(`No answer from ${address}`)
  const bytes = Uint8Array.from(atob(data.base64), character => character.charCodeAt(0))
  return new Response(bytes, { status: data.status, headers: neededHeaders(data.headers) })
}

/** The others may hold what a `Response` refuses, such as Chinese file names. */
function neededHeaders({
  'content-type': type = '',
  'cache-control': cache = '',
}: Download['headers']) {
  return { 'content-type': type, 'cache-control': cache }
}

const isForeign = (address: string) =>
  /^https?:/i.test(address) && !address.startsWith(`${location.origin}/`)

/**
 * Fails without a network, and where the page may not read the answer. `onComing` hears of the first
 * bytes, on a phone only with the last.
 */
export async function downloadPicture(
  address: string,
  options: RequestInit,
  onComing?: () => void,
): Promise<Picture | undefined> {
  const answer = await (page && isForeign(address)
    ? askPage(page, address)
    : fetch(address, options))
  onComing?.()
  const blob = await answer.blob()
  // The sign-in page of a public network answers with a text in place of any picture.
  if (!answer.ok || blob.type.startsWith('text/')) return undefined
  const maxAge = /max-age=(\d+)/.exec(answer.headers.get('cache-control') ?? '')?.[1]
  return { address, blob, validUntil: Date.now() + (maxAge ? Number(maxAge) * 1000 : week) }
}
