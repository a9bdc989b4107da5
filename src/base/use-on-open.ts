import { type EffectCallback, useEffect, useEffectEvent } from 'react'

/** Runs once, when the component has been drawn; what it gives back runs when the component goes. */
export function useOnOpen(effect: EffectCallback) {
  const run = useEffectEvent(effect)
  useEffect(() => run(), [])
}
