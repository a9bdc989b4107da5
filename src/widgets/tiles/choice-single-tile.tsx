import type { ReactNode } from 'react'
import { choiceText, withChosen } from '#/models/choice'
import type { RouteResult } from '#/models/route-result'
import { type Choices, ChoicesView } from '../choices-view'
import { showKeyedListPicker } from '../keyed-list/keyed-list-picker'
import type { KeyedListItems } from '../keyed-list/keyed-list-view'
import { showLabelPicker } from '../labels/label-picker'
import { showBottomPopup } from '../pickers/bottom-popup'
import { ChoiceTile, type ChoiceTileProps } from './choice-tile'
import { ChoiceWheel } from './choice-wheel'

interface ChoiceSingleTileProps<T> extends ChoiceTileProps<T> {
  /** Labels or a wheel at the bottom of the screen, or a page from A to Z for long lists. */
  pickerType: 'normal' | 'cupertino' | 'keyedlist'
  choices: Choices<T>
  choiceFormatter?: (choice: T) => string
  /** The choice that the wheel starts on as long as there is no value. */
  nullValue?: T
  /** More labels at the end of the others. They may close the popup with a result of their own. */
  extraActions?: ReactNode
  /** What the page from A to Z needs to know of its items. */
  keyedList?: Omit<KeyedListItems<T>, 'itemFormatter'>
}

/** A row to choose one of several choices. */
export function ChoiceSingleTile<T>({
  pickerType,
  choices,
  choiceFormatter = choiceText,
  nullValue,
  extraActions,
  keyedList,
  ...tile
}: ChoiceSingleTileProps<T>) {
  const popup = { title: tile.hintText, isRequired: tile.required }

  const pickers = {
    async normal(selected: readonly T[]) {
      const picker = { choices, selected, choiceFormatter, maxSelection: 1, extraActions }
      return single(await showLabelPicker({ ...popup, ...picker }))
    },
    async cupertino(selected: readonly T[]) {
      return single(
        await showBottomPopup<readonly T[]>({
          ...popup,
          value: selected,
          content: report => (
            <ChoicesView choices={choices}>
              {choices => (
                <ChoiceWheel
                  choices={withChosen(choices, selected)}
                  start={selected[0] ?? nullValue}
                  choiceFormatter={choiceFormatter}
                  onChanged={choice => report([choice])}
                />
              )}
            </ChoicesView>
          ),
        }),
      )
    },
    async keyedlist(selectedItems: readonly T[]) {
      const data = await showKeyedListPicker({
        ...keyedList,
        items: choices,
        selectedItems,
        itemFormatter: choiceFormatter,
        maxSelection: 1,
      })
      return single(data && { action: 'confirm', data })
    },
  }

  return (
    <ChoiceTile
      valueFormatter={choiceFormatter}
      {...tile}
      onShowPicker={value => pickers[pickerType](value === undefined ? [] : [value])}
    />
  )
}

/** The one choice of a list. "确定" with none of them changes nothing: "清空" is there for that. */
function single<T>(result: RouteResult<readonly T[]> | undefined): RouteResult<T> | undefined {
  if (result?.action !== 'confirm') return result
  const [data] = result.data
  return data === undefined ? undefined : { action: 'confirm', data }
}
