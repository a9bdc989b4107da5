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

/** Fails without a network, and where the page may not read the answer. */
export async function downloadPicture(
  address: string,
  options: RequestInit,
): Promise<Picture | undefined> {
  const answer = await fetch(address, options)
  const blob = await answer.blob()
  // The sign-in page of a public network answers with a text in place of any picture.
  if (!answer.ok || blob.type.startsWith('text/')) return undefined
  const maxAge = /max-age=(\d+)/.exec(answer.headers.get('cache-control') ?? '')?.[1]
  return { address, blob, validUntil: Date.now() + (maxAge ? Number(maxAge) * 1000 : week) }
}
