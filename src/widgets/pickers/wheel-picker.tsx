import { choiceKey, choiceText, hasChoice } from '#/models/values/choice'
import { type PopupOptions, showBottomPopup } from '#/widgets/overlays/bottom-popup'
import { type Choices, ChoicesView } from './choices-view'
import { Wheel } from './wheel'

interface WheelPickerOptions<T> extends PopupOptions {
  items: Choices<T>
  itemFormatter?: (item: T) => string
  /** Has its place on the wheel also when it is no longer among the items. */
  value?: T
  /** Where the wheel starts as long as there is no value, if not on the first item. */
  nullValue?: T
}

/** Lets the user choose one of the items on a wheel. */
export function showWheelPicker<T>({
  items,
  itemFormatter = choiceText,
  value,
  nullValue,
  ...popup
}: WheelPickerOptions<T>) {
  /** With a value that reads like one of the items, such as 12 for "10人及以上", in its place. */
  function withValue(items: readonly T[]) {
    if (value === undefined || hasChoice(items, value)) return items
    return [...items.filter(item => itemFormatter(item) !== itemFormatter(value)), value]
  }

  const startOf = (items: readonly T[]) =>
    value ?? items.find(item => choiceKey(item) === choiceKey(nullValue)) ?? items[0]

  return showBottomPopup<T | undefined>({
    ...popup,
    value: typeof items === 'function' ? value : startOf(items),
    content: report => {
      function load(loading: Promise<readonly T[]>) {
        // "确定" waits for it.
        report(loading.then(startOf))
        return loading
      }
      return (
        <ChoicesView choices={typeof items === 'function' ? () => load(items()) : items}>
          {items => (
            <Wheel
              items={withValue(items)}
              value={startOf(items)}
              format={itemFormatter}
              onChanged={report}
            />
          )}
        </ChoicesView>
      )
    },
  })
}
