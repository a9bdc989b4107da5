import type { KeyboardEvent, Ref } from 'react'

interface LineFieldProps {
  ref?: Ref<HTMLInputElement>
  value: string
  hintText: string
  /** What the keyboard calls its Enter key. */
  textInputAction?: 'done' | 'go'
  /** Its size and its edge. */
  className: string
  onChanged: (value: string) => void
  /** Not for the Enter that only ends a Chinese word. */
  onSubmitted: (event: KeyboardEvent<HTMLInputElement>) => void
}

/** A line to type into that is no row of a form. */
export function LineField({
  hintText,
  textInputAction = 'done',
  className,
  onChanged,
  onSubmitted,
  ...field
}: LineFieldProps) {
  return (
    <input
      {...field}
      className={`text-base outline-none placeholder:text-hint ${className}`}
      aria-label={hintText}
      placeholder={hintText}
      autoComplete="off"
      enterKeyHint={textInputAction}
      onChange={event => onChanged(event.target.value)}
      onKeyDown={event => {
        if (event.key === 'Enter' && !event.nativeEvent.isComposing) onSubmitted(event)
      }}
    />
  )
}
