import type { ReactNode } from 'react'
import Plus from '~icons/ph/plus-thin'

interface MediaPickerProps {
  /** Its size. */
  className: string
  onPressed: () => void
  /** In place of the plus. */
  children?: ReactNode
}

/** The empty cell that starts a pick. */
export function MediaPicker({ className, onPressed, children }: MediaPickerProps) {
  return (
    <button
      type="button"
      aria-label={children ? undefined : '添加照片'}
      className={`flex shrink-0 flex-col items-center justify-center overflow-hidden whitespace-pre-line rounded-[5px] border border-accent border-dashed text-center text-accent active:bg-accent/10 ${className}`}
      onClick={onPressed}
    >
      {children ?? <Plus className="size-18 max-h-full max-w-full p-2" />}
    </button>
  )
}
