import { createContext, type ReactElement, use } from 'react'
import type { Layer } from '#/base/state/page-stack'

type OpenLayer = Omit<Layer<ReactElement>, 'close'> & { close: () => void }

export const LayerContext = createContext<OpenLayer | undefined>(undefined)

/**
 * The page, popup or dialog that a component stands on. It closes without a result here: who has
 * one to give gets `close` from whoever opens it.
 */
export function useLayer() {
  const layer = use(LayerContext)
  if (!layer) throw new Error('Only components on the page stack stand on a layer')
  return layer
}
