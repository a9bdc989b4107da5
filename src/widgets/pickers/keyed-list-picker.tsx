import { useState } from 'react'
import { pushPage } from '#/common/navigation/navigator'
import type { Close } from '#/common/navigation/route-types'
import { hasChoice, toggleChoice } from '#/models/values/choice'
import { AppBar } from '#/widgets/frame/app-bar'
import { Screen } from '#/widgets/frame/screen'
import { type KeyedListItems, KeyedListView } from '#/widgets/lists/keyed-list-view'
import { ConfirmButton } from './confirm-button'

interface KeyedListPickerProps<T> extends KeyedListItems<T> {
  title?: string
  minSelection?: number
  /** With 1, a tap picks the item. */
  maxSelection?: number
  /** Asked before an item is picked. Where it refuses, it tells the user why. */
  onInquireItemAvailable?: (item: T) => boolean
}

/** Lets the user pick from a long list on a page of its own. Gives nothing when it was left by back. */
export function showKeyedListPicker<T>(options: KeyedListPickerProps<T>) {
  return pushPage<T[]>(close => <KeyedListPicker {...options} close={close} />)
}

function KeyedListPicker<T>({
  title = '请选择',
  selectedItems = [],
  minSelection = 1,
  maxSelection = Infinity,
  onInquireItemAvailable = () => true,
  close,
  ...list
}: KeyedListPickerProps<T> & { close: Close<T[]> }) {
  const [selected, setSelected] = useState(selectedItems)
  const isSingle = maxSelection === 1

  function press(item: T) {
    if (!hasChoice(selected, item) && !onInquireItemAvailable(item)) return
    if (isSingle) close([item])
    else setSelected(toggleChoice(selected, item, { max: maxSelection }))
  }

  return (
    <Screen
      header={
        <AppBar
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
        onItemPressed={press}
      />
    </Screen>
  )
}
