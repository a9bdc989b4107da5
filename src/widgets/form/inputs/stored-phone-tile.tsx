import { type ComponentProps, useState } from 'react'
import { StringInputTile } from './input-tile'

interface StoredPhoneTileProps extends ComponentProps<typeof StringInputTile> {
  /** As the service shows it, which may be with stars. */
  stored: string | undefined
}

/**
 * A row to replace a phone number. The stored one is only its hint, so that stars are never saved:
 * the form starts the row empty, and sends nothing for an empty one. A form for somebody new, who
 * has no number yet, gives a `hintText` instead.
 */
export function StoredPhoneTile({ stored, hintText, ...tile }: StoredPhoneTileProps) {
  const [hasFocus, setHasFocus] = useState(false)
  return (
    <StringInputTile
      {...tile}
      keyboardType="tel"
      hintText={hintText ?? (hasFocus ? undefined : stored || '未录入')}
      onFocus={() => setHasFocus(true)}
      onBlur={() => setHasFocus(false)}
    />
  )
}
