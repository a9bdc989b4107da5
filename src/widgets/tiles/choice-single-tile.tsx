import type { ReactNode } from 'react'
import { choiceText, withChosen } from '#/models/choice'
import type { RouteResult } from '#/models/route-result'
import { type Choices, ChoicesView } from '../choices-view'
import { showKeyedListPicker } from '../keyed-list/keyed-list-picker'
import { showLabelPicker } from '../labels/label-picker'
import { showBottomChoices } from '../pickers/bottom-choices'
import { showBottomPopup } from '../pickers/bottom-popup'
import { ChoiceTile, type ChoiceTileProps } from './choice-tile'
import { ChoiceWheel } from './choice-wheel'

interface ChoiceSingleTileProps<T> extends ChoiceTileProps<T> {
  /** Labels, a wheel or a few rows at the bottom of the screen; a page from A to Z for long lists. */
  pickerType: 'normal' | 'cupertino' | 'bottomSheet' | 'keyedlist'
  choices: Choices<T>
  choiceFormatter?: (choice: T) => string
  /** Draws a choice in place of its text, in rows and on the page. */
  choiceBuilder?: (choice: T) => ReactNode
  /** The choice that the wheel starts on as long as there is no value. */
  nullValue?: T
  /** More labels at the end of the others. They may close the popup with a result of their own. */
  extraActions?: ReactNode
  /** Files the choices on the page by how surnames sound. */
  namesOf?: 'people'
  /** Whether a choice on the page can be chosen. */
  onInquireItemAvailable?: (choice: T) => boolean
}

/** A row to choose one of several choices. */
export function ChoiceSingleTile<T>({
  pickerType,
  choices,
  choiceFormatter = choiceText,
  choiceBuilder,
  nullValue,
  extraActions,
  namesOf,
  onInquireItemAvailable,
  ...tile
}: ChoiceSingleTileProps<T>) {
  const popup = { title: tile.hintText, isRequired: tile.required }

  async function pickLabel(selected: readonly T[]) {
    const result = await showLabelPicker({
      ...popup,
      choices,
      selected,
      choiceFormatter,
      maxSelection: 1,
      extraActions,
    })
    return result?.action === 'confirm' ? confirmed(result.data[0]) : result
  }

  async function turnWheel(selected: readonly T[]) {
    const [value] = selected
    const result = await showBottomPopup<T | undefined>({
      ...popup,
      value,
      content: report => (
        <ChoicesView choices={choices}>
          {choices => (
            <ChoiceWheel
              choices={withChosen(choices, selected)}
              start={value ?? nullValue}
              choiceFormatter={choiceFormatter}
              onChanged={report}
            />
          )}
        </ChoicesView>
      ),
    })
    return result?.action === 'confirm' ? confirmed(result.data) : result
  }

  async function pickRow() {
    return confirmed(await showBottomChoices(choices, choiceBuilder ?? choiceFormatter))
  }

  async function pickOnPage(selectedItems: readonly T[]) {
    const picked = await showKeyedListPicker({
      items: choices,
      selectedItems,
      itemFormatter: choiceFormatter,
      itemBuilder: choiceBuilder,
      namesOf,
      onInquireItemAvailable,
      maxSelection: 1,
    })
    return confirmed(picked?.[0])
  }

  const pick = {
    normal: pickLabel,
    cupertino: turnWheel,
    bottomSheet: pickRow,
    keyedlist: pickOnPage,
  }[pickerType]

  return (
    <ChoiceTile
      valueFormatter={choiceFormatter}
      {...tile}
      onShowPicker={value => pick(value === undefined ? [] : [value])}
    />
  )
}

/** "确定" without a choice changes nothing: "清空" is there for that. */
function confirmed<T>(data: T | undefined): RouteResult<T> | undefined {
  return data === undefined ? undefined : { action: 'confirm', data }
}
