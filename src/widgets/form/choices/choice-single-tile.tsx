import type { ReactNode } from 'react'
import { confirmed } from '#/models/route-result'
import { choiceText } from '#/models/values/choice'
import type { PopupOptions } from '#/widgets/overlays/bottom-popup'
import { showBottomChoices } from '#/widgets/pickers/bottom-choices'
import type { Choices } from '#/widgets/pickers/choices-view'
import { showKeyedListPicker } from '#/widgets/pickers/keyed-list-picker'
import { showLabelPicker } from '#/widgets/pickers/label-picker'
import { showWheelPicker } from '#/widgets/pickers/wheel-picker'
import { ChoiceTile, type ChoiceTileProps } from './choice-tile'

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
  /** Asked before a choice is picked on the page. Where it refuses, it tells the user why. */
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
  async function pick(value: T | undefined, popup: PopupOptions) {
    const list = { items: choices, itemFormatter: choiceFormatter }
    const single = { selectedItems: value === undefined ? [] : [value], maxSelection: 1 }
    switch (pickerType) {
      case 'normal': {
        const result = await showLabelPicker({ ...popup, ...list, ...single, extraActions })
        // "确定" without a choice changes nothing: "清空" is there for that.
        return result?.action === 'confirm' ? confirmed(result.data[0]) : result
      }
      case 'cupertino':
        return showWheelPicker({ ...popup, ...list, value, nullValue })
      case 'bottomSheet':
        return confirmed(await showBottomChoices(choices, choiceBuilder ?? choiceFormatter))
      case 'keyedlist': {
        const page = { ...list, ...single, itemBuilder: choiceBuilder, namesOf }
        const picked = await showKeyedListPicker({ ...page, onInquireItemAvailable })
        return confirmed(picked?.[0])
      }
    }
  }

  return <ChoiceTile valueFormatter={choiceFormatter} {...tile} onShowPicker={pick} />
}
