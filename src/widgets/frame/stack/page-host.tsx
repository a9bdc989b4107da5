import { type ReactElement, useEffect, useLayoutEffect, useRef, useState } from 'react'
import type { Layer, PageStack } from '#/base/state/page-stack'
import { useNotifier } from '#/base/state/use-notifier'
import { InSight } from '#/common/navigation/in-sight'
import { pages } from '#/common/navigation/navigator'
import { isIos, look } from '#/platform/platform'
import { LayerContext } from '#/widgets/frame/use-layer'
import { ErrorBoundary } from './error-boundary'
import { dropSecondTap, forgetTap, listenToTaps } from './second-taps'

interface LayerState {
  layer: Layer<ReactElement>
  leaving: boolean
  /** A page stands above it. Covered pages stay alive and keep their place, but cost nothing. */
  covered: boolean
  /** Something else stands above it, through which it can still be seen. */
  inert: boolean
}

/** Draws everything that is on the page stack. */
export function PageHost() {
  const layers = useNotifier(pages, describe)
  const top = useNotifier(pages, ({ top }) => top)

  useEffect(listenToTaps, [])
  useLayoutEffect(() => {
    if (top) dropSecondTap()
  }, [top])

  return layers.map((state, index) => (
    <LayerView key={state.layer.id} isRoot={index === 0} {...state} />
  ))
}

function describe(stack: PageStack<ReactElement>): LayerState[] {
  let covered = false
  let inert = false
  return stack.layers
    .toReversed()
    .map(layer => {
      const state = { layer, leaving: layer.leaving, covered, inert }
      if (!layer.leaving) {
        covered ||= layer.kind === 'page'
        inert = layer.kind !== 'page'
      }
      return state
    })
    .reverse()
}

function LayerView({ layer, leaving, covered, inert, isRoot }: LayerState & { isRoot: boolean }) {
  const element = useRef<HTMLDivElement>(null)
  const [opener] = useState(() => document.activeElement)

  // Also puts the on-screen keyboard away.
  useLayoutEffect(() => {
    if (opener instanceof HTMLElement && !element.current?.contains(document.activeElement)) {
      opener.blur()
    }
  }, [opener])

  // A page takes it once it has arrived, since that costs as much as drawing it.
  useEffect(() => {
    if (layer.kind !== 'page' && !layer.leaving) takeFocus(element.current)
  }, [layer])

  // A text field does not get it back: the keyboard would come up unasked.
  useLayoutEffect(() => {
    if (leaving && opener instanceof HTMLElement && !opener.matches('input, textarea')) {
      opener.focus({ preventScroll: true })
    }
  }, [leaving, opener])

  useEffect(() => {
    if (!isIos || layer.kind !== 'page') return
    // Only iPhones load it: the others have a button or a gesture of the system's.
    void import('./edge-swipe').then(({ goBackOnEdgeSwipe }) => {
      if (element.current) goBackOnEdgeSwipe(element.current, layer)
    })
  }, [layer])

  const isDismissible = layer.kind === 'popup' || (layer.kind === 'dialog' && look !== 'ios')

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: a tap outside is a shortcut for back
    // biome-ignore lint/a11y/useKeyWithClickEvents: the keyboard has Escape for it
    <div
      ref={element}
      className="layer flex flex-col outline-none data-[kind=busy]:items-center data-[kind=dialog]:items-center data-[kind=popup]:justify-end data-[kind=busy]:justify-center data-[kind=dialog]:justify-center"
      tabIndex={-1}
      data-kind={layer.kind}
      data-root={isRoot || undefined}
      data-covered={covered || undefined}
      data-leaving={leaving || undefined}
      inert={inert || leaving}
      onClick={event => {
        if (!isDismissible || covered || event.target !== event.currentTarget) return
        forgetTap()
        layer.close()
      }}
      onAnimationEnd={event => {
        if (event.target !== event.currentTarget) return
        if (leaving) pages.remove(layer)
        else takeFocus(event.currentTarget)
      }}
    >
      <LayerContext value={layer}>
        <InSight value={!covered && !leaving}>
          <ErrorBoundary onBack={isRoot ? undefined : () => layer.close()}>
            {layer.content}
          </ErrorBoundary>
        </InSight>
      </LayerContext>
      {/* Keeps rules for the last child of a page from being worked out anew with each new layer. */}
      <i hidden />
    </div>
  )
}

function takeFocus(element: HTMLElement | null) {
  if (!element?.contains(document.activeElement)) element?.focus({ preventScroll: true })
}
