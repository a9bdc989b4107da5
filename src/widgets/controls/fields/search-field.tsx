import { type FormEvent, useEffect, useRef } from 'react'
import { plainNumber } from '#/base/texts'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { IconButton } from '#/widgets/controls/icon-button'
import MagnifyingGlass from '~icons/ph/magnifying-glass'

interface SearchFieldProps {
  hintText: string
  /** Puts the icon in front, and "搜索" behind the field: for a search that waits to be asked. */
  hasButton?: boolean
  /** Hears of every change, but not of the letters with which a Chinese word is being written. */
  onChanged?: (text: string) => void
  /** Runs on a tap on the icon or on the keyboard's search key. */
  onSubmitted: (text: string) => void
}

/** Typing draws nothing but the field itself. */
export function SearchField({ hintText, hasButton, onChanged, onSubmitted }: SearchFieldProps) {
  const field = useRef<HTMLInputElement>(null)
  const told = useRef('')

  // Who moves the list below no longer needs the keyboard.
  useEffect(() => {
    const leave = ({ target }: TouchEvent) => {
      if (target !== field.current) field.current?.blur()
    }
    document.addEventListener('touchmove', leave, { passive: true })
    return () => document.removeEventListener('touchmove', leave)
  }, [])

  /** A phone number is found however it is written; a name may have blanks inside it. */
  function read() {
    const text = field.current?.value ?? ''
    const number = plainNumber(text)
    return /^[\d+-]+$/.test(number) ? number : text.trim()
  }

  function tell() {
    const text = read()
    if (text === told.current) return
    told.current = text
    onChanged?.(text)
  }

  function submit(event?: FormEvent) {
    event?.preventDefault()
    field.current?.blur()
    onSubmitted(read())
  }

  return (
    <form className="flex h-8.75 items-center rounded-lg bg-page" onSubmit={submit}>
      {hasButton && <MagnifyingGlass className="-mr-1.5 ml-2.5 size-5 shrink-0 text-hint" />}
      <input
        ref={field}
        type="search"
        enterKeyHint="search"
        autoComplete="off"
        className="h-11 min-w-0 flex-1 appearance-none text-ellipsis bg-transparent pl-3 text-base outline-none placeholder:text-hint [&::-webkit-search-cancel-button]:grayscale"
        aria-label={hintText}
        placeholder={hintText}
        onInput={({ nativeEvent }) => {
          const { isComposing, data } = nativeEvent as InputEvent
          if (!isComposing || !/[a-z]/i.test(data ?? '')) tell()
        }}
        onCompositionEnd={tell}
      />
      {hasButton ? (
        <PrimaryButton size="small" className="self-stretch" onPressed={submit}>
          搜索
        </PrimaryButton>
      ) : (
        <IconButton label="搜索" onPressed={submit}>
          <MagnifyingGlass className="size-5 text-hint" />
        </IconButton>
      )}
    </form>
  )
}
