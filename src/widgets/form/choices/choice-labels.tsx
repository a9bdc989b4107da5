import type { ComponentProps } from 'react'
import { CheckedLabelGridView } from '#/widgets/controls/checked-label-grid-view'
import { type Choices, ChoicesView } from '#/widgets/pickers/choices-view'

interface ChoiceLabelsProps<T>
  extends Omit<ComponentProps<typeof CheckedLabelGridView<T>>, 'items'> {
  choices: Choices<T>
}

/** The body of a row that shows its choices as labels. */
export function ChoiceLabels<T>({ choices, ...grid }: ChoiceLabelsProps<T>) {
  return (
    <div className="flex min-h-12.5 items-center px-2 text-center *:flex-1 *:p-0">
      <ChoicesView choices={choices}>
        {choices => (
          <div className="my-2">
            <CheckedLabelGridView items={choices} {...grid} />
          </div>
        )}
      </ChoicesView>
    </div>
  )
}
