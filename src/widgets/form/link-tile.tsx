import { TextTile } from './text-tile'

/** A row that holds no value, and leads to another screen. */
export function LinkTile({ label, onPressed }: { label: string; onPressed: () => void }) {
  return <TextTile label={label} onBodyPressed={onPressed} />
}
