import {
  type FocusEvent,
  type HTMLInputAutoCompleteAttribute,
  type Ref,
  useEffect,
  useId,
  useState,
} from 'react'
import { toStringAsGood } from '#/base/numbers'
import { parseTyped, parseTypedWhole } from '#/base/parse-number'
import { selectContent } from '#/base/select-content'
import { useNotifier } from '#/base/state/use-notifier'
import type { ValueController } from '#/base/state/value-controller'
import { plainNumber } from '#/base/texts'
import { AutoSizeText } from '#/widgets/controls/auto-size-text'
import { Tile, type TileProps } from '#/widgets/form/tile'

interface InputTileProps<T> extends TileProps {
  controller: ValueController<T>
  hintText?: string
  readOnly?: boolean
  maxLength?: number
  /** Gets as high as its text, which has no lines of its own. */
  grows?: boolean
  /** The toast for a text that is no number, if it is to say more than that. */
  mistake?: string
  keyboardType?: 'text' | 'tel' | 'numeric' | 'decimal' | 'multiline'
  textInputAction?: 'next' | 'send' | 'search' | 'done'
  obscureText?: boolean
  autoComplete?: HTMLInputAutoCompleteAttribute
  textAlign?: 'start' | 'end'
  inputRef?: Ref<HTMLInputElement & HTMLTextAreaElement>
  onValueChanged?: (value: T | undefined) => void
  onValueSubmitted?: (value: T | undefined) => void
  onFocus?: () => void
  onBlur?: () => void
}

interface Conversion<T> {
  /** The value that a typed text stands for, if any. */
  parse: (text: string) => T | undefined
  /** The text that a value is shown with. */
  format: (value: T) => string
  /** What to type, for a row of numbers: not every text gives one. */
  expected?: string
}

/** A row to type into. The controller hears of every key, and what is written into it shows at once. */
export function InputTile<T>({
  controller,
  hintText,
  readOnly,
  maxLength,
  grows,
  mistake,
  keyboardType = 'text',
  textInputAction = 'done',
  obscureText,
  autoComplete = 'off',
  textAlign = keyboardType === 'multiline' ? 'start' : 'end',
  inputRef,
  onValueChanged,
  onValueSubmitted,
  onFocus,
  onBlur,
  parse,
  format,
  expected,
  ...tile
}: InputTileProps<T> & Conversion<T>) {
  const held = useNotifier(controller, heldBy)
  const isRequired = useNotifier(controller, ({ isRequired }) => isRequired) && !readOnly
  const id = useId()
  const name = tile.label?.trim() || hintText

  // The text as it was typed, as long as it belongs to what is held: "1." stays, and a word that is
  // still being composed is not cut off.
  const [typed, setTyped] = useState({ text: '', held: undefined as T | string | undefined })
  if (!Object.is(typed.held, held)) setTyped({ text: textOf(held as T | undefined), held })

  function textOf(value: T | undefined) {
    return value === undefined ? '' : format(value)
  }

  function change(text: string) {
    const value = parse(text)
    const isChanged = !Object.is(value, controller.value)
    if (value === undefined && text.trim()) controller.mistake = mistake ?? `${name}: ${expected}`
    else controller.value = value
    setTyped({ text, held: heldBy(controller) })
    if (isChanged) onValueChanged?.(value)
  }

  // The text is gone with its row.
  useEffect(
    () => () => {
      if (controller.mistake) controller.clear()
    },
    [controller],
  )

  function enter(event: FocusEvent<HTMLInputElement | HTMLTextAreaElement>) {
    if (expected) selectContent(event)
    onFocus?.()
  }

  function leave({ currentTarget }: FocusEvent) {
    // A page that closes has handed its values over as they were typed.
    if (currentTarget.closest('[data-leaving]')) return
    // Whoever looks into another app comes back to this row, and goes on typing.
    if (currentTarget === document.activeElement) return
    onBlur?.()
    const text = textOf(controller.value)
    if (text && text !== typed.text) change(text)
  }

  const isMultiline = keyboardType === 'multiline'
  // Without a suffix nothing else keeps the text off the edge.
  const margin = tile.suffixHold === false && !tile.suffixIcon ? 'pr-3' : ''
  // Clear of its label, or in line with the labels of other rows.
  const indent = tile.label ? 'pl-2' : 'pl-1.25'
  const alignment = `${textAlign === 'end' ? 'text-right' : indent} ${margin}`
  const lines = 'py-3.25 leading-6'
  const Field = isMultiline || grows ? 'textarea' : 'input'
  const height = {
    input: 'h-12.5 placeholder:text-transparent',
    textarea: grows ? `absolute inset-0 h-full ${lines}` : 'block h-37.5 pt-3.25',
  }[Field]
  return (
    <Tile {...tile} required={isRequired} fieldId={id}>
      {/* Makes room for the text: few phones make a field as high as that by themselves. */}
      {grows && (
        <div aria-hidden className={`invisible whitespace-pre-wrap ${lines} ${alignment}`}>
          {typed.text || hintText}
        </div>
      )}
      <Field
        ref={inputRef}
        id={id}
        className={`w-full resize-none text-ellipsis bg-transparent outline-none placeholder:text-hint ${height} ${alignment}`}
        aria-label={name}
        aria-required={isRequired}
        type={obscureText ? 'password' : 'text'}
        inputMode={isMultiline ? undefined : keyboardType}
        enterKeyHint={isMultiline ? 'enter' : textInputAction}
        autoComplete={autoComplete}
        // An iPhone would begin a password that is shown with a capital, as a sentence.
        autoCapitalize="none"
        placeholder={hintText}
        readOnly={readOnly}
        maxLength={maxLength}
        value={typed.text}
        onChange={event => change(event.target.value)}
        onFocus={enter}
        onBlur={leave}
        onKeyDown={event => {
          if (event.key !== 'Enter' || isMultiline || event.nativeEvent.isComposing) return
          event.preventDefault()
          onValueSubmitted?.(controller.value)
          event.currentTarget.blur()
        }}
      />
      {/* In the placeholder's place, which is cut off where it does not fit. */}
      {Field === 'input' && hintText && !typed.text && (
        <span
          aria-hidden
          className={`pointer-events-none absolute inset-x-0 top-0 flex h-12.5 items-center text-hint ${alignment}`}
        >
          <AutoSizeText wrapsLast>{hintText}</AutoSizeText>
        </span>
      )}
      {maxLength !== undefined && (
        <div className={`pb-1 text-right text-hint text-xs ${margin}`}>
          {typed.text.length}/{maxLength}
        </div>
      )}
    </Tile>
  )
}

const heldBy = <T,>({ mistake, value }: ValueController<T>) => mistake ?? value

const asItIs = { parse: (text: string) => text, format: (value: string) => value }
const digits = { ...asItIs, parse: plainNumber }

interface StringInputTileProps extends InputTileProps<string> {
  /** The number of a phone or a card, where the keyboard does not say so: a card's may end in X. */
  isNumber?: boolean
}

export function StringInputTile({
  keyboardType,
  isNumber = keyboardType === 'tel' || keyboardType === 'numeric',
  ...tile
}: StringInputTileProps) {
  return <InputTile {...tile} keyboardType={keyboardType} {...(isNumber ? digits : asItIs)} />
}

const wholeNumber = { parse: parseTypedWhole, format: String, expected: '请输入整数' }

export function IntInputTile(props: InputTileProps<number>) {
  return <InputTile keyboardType="numeric" {...props} {...wholeNumber} />
}

const decimal = { parse: parseTyped, expected: '请输入数字' }
const twoDecimals = (value: number) => toStringAsGood(value, 2)

/** Shows at most two decimals, unless its screen formats the number. */
export function DoubleInputTile({
  formatter = twoDecimals,
  ...props
}: InputTileProps<number> & { formatter?: (value: number) => string }) {
  return <InputTile keyboardType="decimal" {...props} {...decimal} format={formatter} />
}
