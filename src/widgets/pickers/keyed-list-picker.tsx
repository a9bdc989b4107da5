import { useState } from 'react'
import { pushPage } from '#/common/navigation/navigator'
import type { Close } from '#/common/navigation/route-types'
import { toggleChoice } from '#/models/choice'
import { AppBar } from '#/widgets/frame/app-bar'
import { Screen } from '#/widgets/frame/screen'
import { type KeyedListItems, KeyedListView } from '#/widgets/lists/keyed-list-view'
import { ConfirmButton } from './confirm-button'

interface KeyedListPickerProps<T> extends KeyedListItems<T> {
  title?: string
  minSelection?: number
  /** With 1, a tap picks the item. */
  maxSelection?: number
}

/** Lets the user pick from a long list on a page of its own. Gives nothing when he went back. */
export function showKeyedListPicker<T>(options: KeyedListPickerProps<T>) {
  return pushPage<T[]>(close => <KeyedListPicker {...options} close={close} />)
}

function KeyedListPicker<T>({
  title = '请选择',
  selectedItems = [],
  minSelection = 1,
  maxSelection = Infinity,
  close,
  ...list
}: KeyedListPickerProps<T> & { close: Close<T[]> }) {
  const [selected, setSelected] = useState(selectedItems)
  const isSingle = maxSelection === 1

  return (
    <Screen
      header={
        <AppBar
          plain
          title={title}
          centerTitle={false}
          actions={
            !isSingle && (
              <ConfirmButton
                count={selected.length}
                max={maxSelection}
                disabled={selected.length < minSelection}
                onPressed={() => close([...selected])}
              />
            )
          }
        />
      }
    >
      <KeyedListView
        {...list}
        selectedItems={selected}
        showCheckbox={!isSingle}
        onItemPressed={item =>
          isSingle
            ? close([item])
            : setSelected(toggleChoice(selected, item, { max: maxSelection }))
        }
      />
    </Screen>
  )
}
