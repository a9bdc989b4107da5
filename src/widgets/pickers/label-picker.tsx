import { type ReactNode, useState } from 'react'
import { CheckedLabelGridView } from '#/widgets/controls/checked-label-grid-view'
import { type PopupOptions, showBottomPopup } from '#/widgets/overlays/bottom-popup'
import { type Choices, ChoicesView } from './choices-view'

interface LabelPickerProps<T> {
  items: Choices<T>
  itemFormatter?: (item: T) => string
  selectedItems: readonly T[]
  /** With 1, a tap takes the place of the item before. */
  maxSelection?: number
  /** Labels that do something else. They may close the popup with a result of their own. */
  extraActions?: ReactNode
}

/** Lets the user choose among labels at the bottom of the screen. */
export function showLabelPicker<T>({
  title,
  isRequired,
  ...picker
}: LabelPickerProps<T> & PopupOptions) {
  return showBottomPopup<T[]>({
    title,
    isRequired,
    value: [...picker.selectedItems],
    content: report => <LabelPicker {...picker} onChanged={selected => report([...selected])} />,
  })
}

function LabelPicker<T>({
  items,
  selectedItems,
  onChanged,
  ...grid
}: LabelPickerProps<T> & { onChanged: (selected: readonly T[]) => void }) {
  const [selected, setSelected] = useState(selectedItems)
  return (
    <div className="flex min-h-0 flex-1 flex-col overflow-y-auto overscroll-contain p-2">
      <ChoicesView choices={items}>
        {items => (
          <CheckedLabelGridView
            {...grid}
            items={items}
            selectedItems={selected}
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
