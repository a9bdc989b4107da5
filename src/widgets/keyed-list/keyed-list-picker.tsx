import { useState } from 'react'
import { pushPage } from '#/common/navigator'
import { toggleChoice, withChosen } from '#/models/choice'
import { AppBar } from '../app-bar'
import { PrimaryButton } from '../buttons'
import { type Choices, ChoicesView } from '../choices-view'
import { Screen } from '../screen'
import { useEntry } from '../use-entry'
import { type KeyedListItems, KeyedListView } from './keyed-list-view'

interface KeyedListPickerProps<T> extends KeyedListItems<T> {
  title?: string
  items: Choices<T>
  selectedItems?: readonly T[]
  minSelection?: number
  /** With 1, a tap picks the item. */
  maxSelection?: number
}

/** Lets the user pick from a long list on a page of its own. Gives nothing when he went back. */
export function showKeyedListPicker<T>(options: KeyedListPickerProps<T>) {
  return pushPage<T[]>(<KeyedListPicker {...options} />)
}

function KeyedListPicker<T>({
  title = '请选择',
  items,
  selectedItems = [],
  minSelection = 1,
  maxSelection,
  ...list
}: KeyedListPickerProps<T>) {
  const { close } = useEntry()
  const [selected, setSelected] = useState(selectedItems)
  const isSingle = maxSelection === 1
  const count = selected.length
  const counter = maxSelection ? `(${count}/${maxSelection}) ` : count > 0 ? `(${count}) ` : ''

  return (
    <Screen
      header={
        <AppBar
          plain
          title={title}
          centerTitle={false}
          actions={
            !isSingle && (
              <PrimaryButton
                className="mx-2 h-9 px-3"
                disabled={count < minSelection}
                onPressed={() => close([...selected])}
              >
                {counter}确定
              </PrimaryButton>
            )
          }
        />
      }
    >
      <ChoicesView choices={items}>
        {items => (
          <KeyedListView
            {...list}
            // What was chosen before and is gone from the list can still be seen and taken back.
            items={withChosen(items, selectedItems)}
            selectedItems={selected}
            showCheckbox={!isSingle}
            onItemTap={item =>
              isSingle
                ? close([item])
                : setSelected(toggleChoice(selected, item, { max: maxSelection }))
            }
          />
        )}
      </ChoicesView>
    </Screen>
  )
}
