import Plus from '~icons/ph/plus'
import Share from '~icons/ph/share-network'
import { IconButton } from './icon-button'

// Among the `actions` of a screen's bar.

export function AddButton({ label, onPressed }: { label: string; onPressed: () => void }) {
  return (
    <IconButton label={label} onPressed={onPressed}>
      <Plus className="size-6" />
    </IconButton>
  )
}

export function ShareButton({ onPressed }: { onPressed: () => void }) {
  return (
    <IconButton label="分享" onPressed={onPressed}>
      <Share className="size-6" />
    </IconButton>
  )
}
