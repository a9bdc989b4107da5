import type { ReactNode } from 'react'
import { choiceKey, choiceText } from '#/models/values/choice'
import { AutoSizeText } from './auto-size-text'

interface HorizontalBarProps<T> {
  label: string
  choice: T
  /** An `undefined` among them stands for all. */
  choices: readonly T[]
  /** A line break sets a count above or below the name. */
  choiceFormat?: (choice: T) => string
  /** Those that are worth a look, beside the chosen one. */
  standsOut?: (choice: T) => boolean
  /** `row` shares the width among the choices, `listview` lets them scroll sideways. */
  container?: 'row' | 'listview'
  /** Stands behind the choices. */
  trailing?: ReactNode
  onChoiceChanged: (choice: T) => void
}

/** A bar of states above a list, one of which is chosen. */
export function HorizontalBar<T>({
  label,
  choice: chosen,
  choices,
  choiceFormat = choiceText,
  standsOut,
  container = 'row',
  trailing,
  onChoiceChanged,
}: HorizontalBarProps<T>) {
  const isRow = container === 'row'
  return (
    <div className="flex items-center gap-2.5">
      <fieldset
        aria-label={label}
        className="flex min-w-0 flex-1 gap-2.5 overflow-x-auto [scrollbar-width:none]"
      >
        {choices.map(choice => {
          const isChosen = choiceKey(choice) === choiceKey(chosen)
          const plain = standsOut?.(choice) ? 'bg-hint/10 font-medium' : 'bg-hint/10 text-hint'
          return (
            <button
              key={String(choiceKey(choice))}
              type="button"
              aria-pressed={isChosen}
              className={`min-h-11 whitespace-pre-line rounded-md leading-tight active:brightness-90 ${isRow ? 'min-w-0 flex-1 basis-0' : 'min-w-20 shrink-0 px-3'} ${isChosen ? 'bg-accent/10 font-medium text-accent' : plain}`}
              onClick={event => {
                event.currentTarget.scrollIntoView({ inline: 'center', block: 'nearest' })
                if (!isChosen) onChoiceChanged(choice)
              }}
            >
              {isRow
                ? choiceFormat(choice)
                    .split('\n')
                    .map(line => (
                      <AutoSizeText key={line} wrapsLast>
                        {line}
                      </AutoSizeText>
                    ))
                : choiceFormat(choice)}
            </button>
          )
        })}
      </fieldset>
      {trailing}
    </div>
  )
}
