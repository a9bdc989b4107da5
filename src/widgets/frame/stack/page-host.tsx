import { type ReactElement, useEffect, useLayoutEffect, useRef, useState } from 'react'
import type { PageStack, StackEntry } from '#/base/state/page-stack'
import { useNotifier } from '#/base/state/use-notifier'
import { InSight } from '#/common/navigation/in-sight'
import { pages } from '#/common/navigation/navigator'
import { isIos, look } from '#/platform/platform'
import { EntryContext } from '#/widgets/frame/use-entry'
import { ErrorBoundary } from './error-boundary'
import { dropSecondTap, forgetTap, listenToTaps } from './second-taps'

type Entry = StackEntry<ReactElement>

interface EntryState {
  entry: Entry
  leaving: boolean
  /** A page stands above it. Covered pages stay alive and keep their place, but cost nothing. */
  covered: boolean
  /** Something else stands above it, through which it can still be seen. */
  inert: boolean
}

/** Draws everything that is on the page stack. */
export function PageHost() {
  const entries = useNotifier(pages, describe)
  const top = useNotifier(pages, ({ top }) => top)

  useEffect(listenToTaps, [])
  useLayoutEffect(() => {
    if (top) dropSecondTap()
  }, [top])

  return entries.map((state, index) => (
    <EntryView key={state.entry.id} isRoot={index === 0} {...state} />
  ))
}

function describe(stack: PageStack<ReactElement>): EntryState[] {
  let covered = false
  let inert = false
  return stack.entries
    .toReversed()
    .map(entry => {
      const state = { entry, leaving: entry.leaving, covered, inert }
      if (!entry.leaving) {
        covered ||= entry.kind === 'page'
        inert = entry.kind !== 'page'
      }
      return state
    })
    .reverse()
}

function EntryView({ entry, leaving, covered, inert, isRoot }: EntryState & { isRoot: boolean }) {
  const layer = useRef<HTMLDivElement>(null)
  const [opener] = useState(() => document.activeElement)

  // Also puts the on-screen keyboard away.
  useLayoutEffect(() => {
    if (opener instanceof HTMLElement && !layer.current?.contains(document.activeElement)) {
      opener.blur()
    }
  }, [opener])

  // A page takes it once it has arrived, since that costs as much as drawing it.
  useEffect(() => {
    if (entry.kind !== 'page' && !entry.leaving) takeFocus(layer.current)
  }, [entry])

  // A text field does not get it back: the keyboard would come up unasked.
  useLayoutEffect(() => {
    if (leaving && opener instanceof HTMLElement && !opener.matches('input, textarea')) {
      opener.focus({ preventScroll: true })
    }
  }, [leaving, opener])

  useEffect(() => {
    if (!isIos || entry.kind !== 'page') return
    // Only iPhones load it: the others have a button or a gesture of the system's.
    void import('./edge-swipe').then(({ goBackOnEdgeSwipe }) => {
      if (layer.current) goBackOnEdgeSwipe(layer.current, entry)
    })
  }, [entry])

  const isDismissible = entry.kind === 'popup' || (entry.kind === 'dialog' && look !== 'ios')

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: a tap outside is a shortcut for back
    // biome-ignore lint/a11y/useKeyWithClickEvents: the keyboard has Escape for it
    <div
      ref={layer}
      className="entry flex flex-col outline-none data-[kind=busy]:items-center data-[kind=dialog]:items-center data-[kind=popup]:justify-end data-[kind=busy]:justify-center data-[kind=dialog]:justify-center"
      tabIndex={-1}
      data-kind={entry.kind}
      data-root={isRoot || undefined}
      data-covered={covered || undefined}
      data-leaving={leaving || undefined}
      inert={inert || leaving}
      onClick={event => {
        if (!isDismissible || covered || event.target !== event.currentTarget) return
        forgetTap()
        entry.close()
      }}
      onAnimationEnd={event => {
        if (event.target !== event.currentTarget) return
        if (leaving) pages.remove(entry)
        else takeFocus(event.currentTarget)
      }}
    >
      <EntryContext value={entry}>
        <InSight value={!covered && !leaving}>
          <ErrorBoundary onBack={isRoot ? undefined : () => entry.close()}>
            {entry.content}
          </ErrorBoundary>
        </InSight>
      </EntryContext>
      {/* Keeps rules for the last child of a page from being worked out anew with each new entry. */}
      <i hidden />
    </div>
  )
}

function takeFocus(layer: HTMLElement | null) {
  if (!layer?.contains(document.activeElement)) layer?.focus({ preventScroll: true })
}
