import type { ComponentProps } from 'react'
import Refresh from '~icons/ph/arrow-clockwise'
import Plus from '~icons/ph/plus'
import Share from '~icons/ph/share-network'
import { PrimaryButton } from './buttons'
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

/** Ends what the screen is there for: "确定", "保存". */
export function DoneButton(
  button: Omit<ComponentProps<typeof PrimaryButton>, 'size' | 'className'>,
) {
  return <PrimaryButton size="small" className="mr-2" {...button} />
}

export function ReloadButton({ onPressed }: { onPressed: () => void }) {
  return (
    <IconButton label="刷新" onPressed={onPressed}>
      <Refresh className="size-6" />
    </IconButton>
  )
}
