import { type ReactNode, useState } from 'react'
import { type Choices, ChoicesView } from '../choices-view'
import { showBottomPopup } from '../pickers/bottom-popup'
import { CheckedLabelGridView } from './checked-label-grid-view'

interface LabelPickerProps<T> {
  choices: Choices<T>
  selected: readonly T[]
  choiceFormatter?: (choice: T) => string
  /** With 1, a tap takes the place of the choice before. */
  maxSelection?: number
  /** Labels that do something else. They may close the popup with a result of their own. */
  extraActions?: ReactNode
}

interface LabelPickerOptions<T> extends LabelPickerProps<T> {
  title?: string
  isRequired?: boolean
}

/** Lets the user choose among labels at the bottom of the screen. */
export function showLabelPicker<T>({ title, isRequired, ...picker }: LabelPickerOptions<T>) {
  return showBottomPopup<T[]>({
    title,
    isRequired,
    value: [...picker.selected],
    content: report => <LabelPicker {...picker} onChanged={selected => report([...selected])} />,
  })
}

function LabelPicker<T>({
  choices,
  selected: initial,
  choiceFormatter,
  maxSelection,
  extraActions,
  onChanged,
}: LabelPickerProps<T> & { onChanged: (selected: readonly T[]) => void }) {
  const [selected, setSelected] = useState(initial)
  return (
    <div className="flex min-h-0 flex-1 flex-col overflow-y-auto overscroll-contain p-2">
      <ChoicesView choices={choices}>
        {choices => (
          <CheckedLabelGridView
            items={choices}
            selectedItems={selected}
            itemFormatter={choiceFormatter}
            maxSelection={maxSelection}
            extraActions={extraActions}
            onSelectedItemsChanged={selected => {
              setSelected(selected)
              onChanged(selected)
            }}
          />
        )}
      </ChoicesView>
    </div>
  )
}
