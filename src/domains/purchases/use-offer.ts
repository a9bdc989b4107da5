import { useState } from 'react'

/**
 * The choice among offers that are loaded again and again. It begins with the first, stays with it
 * when a reload puts another in front, and falls back on the first when it is no longer on offer.
 */
export function useOffer<T>(offers: readonly T[], keyOf: (offer: T) => string | number) {
  const [key, setKey] = useState<string | number>()
  const choose = (offer: T | undefined) => setKey(offer && keyOf(offer))

  const chosen = offers.find(offer => keyOf(offer) === key) ?? offers[0]
  if ((chosen && keyOf(chosen)) !== key) choose(chosen)
  return [chosen, choose] as const
}
