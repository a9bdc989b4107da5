import { type ReactNode, type TouchEvent, useRef } from 'react'
import { pushPopup } from '#/common/navigation/navigator'
import type { Close } from '#/common/navigation/route-types'
import { choiceText } from '#/models/values/choice'
import { look } from '#/platform/platform'
import { type Choices, ChoicesView } from './choices-view'

interface BottomChoicesProps<T> {
  choices: Choices<T>
  choiceBuilder?: (choice: T) => ReactNode
  close: Close<T>
}

/**
 * Asks for one of a few choices at the bottom of the screen, where a tap is enough. Gives nothing
 * when it was cancelled:
 *
 *     const phone = await showBottomChoices(customer.phones)
 */
export function showBottomChoices<T>(
  choices: Choices<T>,
  choiceBuilder?: (choice: T) => ReactNode,
) {
  return pushPopup<T>(close => <BottomChoices {...{ choices, choiceBuilder, close }} />)
}

function BottomChoices<T>({ choices, choiceBuilder = choiceText, close }: BottomChoicesProps<T>) {
  const pull = usePullDown(close)
  const hasIosLook = look === 'ios'
  const card = hasIosLook ? 'rounded-2xl bg-card' : ''
  const row = `flex w-full shrink-0 items-center justify-center px-4 py-2 text-center active:bg-hint/10 ${hasIosLook ? 'min-h-14 text-lg' : 'min-h-12.5 text-base'}`
  return (
    <div
      role="menu"
      className={`sheet flex max-h-full flex-col pb-[env(safe-area-inset-bottom)] ${hasIosLook ? 'm-2 gap-2' : 'divide-y divide-line rounded-t-2xl bg-card'}`}
      {...(hasIosLook ? {} : pull)}
    >
      <div className={`min-h-0 divide-y divide-line overflow-y-auto overscroll-contain ${card}`}>
        <ChoicesView choices={choices}>
          {choices =>
            choices.map((choice, place) => (
              <button
                // biome-ignore lint/suspicious/noArrayIndexKey: an auntie who came back is on a contract twice
                key={place}
                type="button"
                role="menuitem"
                className={row}
                onClick={() => close(choice)}
              >
                {choiceBuilder(choice)}
              </button>
            ))
          }
        </ChoicesView>
      </div>
      <button
        type="button"
        role="menuitem"
        className={`${row} ${card} text-accent ${hasIosLook ? 'font-medium' : ''}`}
        onClick={() => close()}
      >
        取消
      </button>
    </div>
  )
}

/** Lets a finger pull the sheet down to close it, unless it scrolls what is on the sheet. */
function usePullDown(close: () => void) {
  const start = useRef(0)
  const way = ({ changedTouches }: TouchEvent) =>
    Math.max(0, (changedTouches[0]?.clientY ?? 0) - start.current)
  return {
    onTouchStart({ currentTarget, touches }: TouchEvent) {
      const isScrolled = currentTarget.firstElementChild?.scrollTop
      start.current = (!isScrolled && touches[0]?.clientY) || Infinity
    },
    onTouchMove(event: TouchEvent<HTMLElement>) {
      event.currentTarget.style.transform = `translateY(${way(event)}px)`
    },
    onTouchEnd(event: TouchEvent<HTMLElement>) {
      if (way(event) > 50) close()
      else event.currentTarget.style.transform = ''
    },
  }
}
