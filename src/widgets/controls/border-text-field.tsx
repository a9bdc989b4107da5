interface BorderTextFieldProps {
  value: string
  hintText: string
  onChanged: (value: string) => void
}

/** A field with an edge, to type a value of one's own beside those on offer. */
export function BorderTextField({ value, hintText, onChanged }: BorderTextFieldProps) {
  return (
    <input
      className="h-11 w-full min-w-0 rounded border border-accent bg-transparent px-2 text-base outline-none placeholder:text-hint"
      aria-label={hintText}
      placeholder={hintText}
      autoComplete="off"
      enterKeyHint="done"
      value={value}
      onChange={event => onChanged(event.target.value)}
      onKeyDown={event => {
        if (event.key === 'Enter' && !event.nativeEvent.isComposing) event.currentTarget.blur()
      }}
    />
  )
}
