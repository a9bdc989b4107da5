import type { ReactNode } from 'react'
import { IconButton } from '#/widgets/controls/icon-button'
import { useLayer } from '#/widgets/frame/use-layer'
import X from '~icons/ph/x'

interface TitledDialogProps {
  title: string
  footer?: ReactNode
  children: ReactNode
}

/** A card in the middle of the screen for more than a question, for `pushDialog`. */
export function TitledDialog({ title, footer, children }: TitledDialogProps) {
  const { close } = useLayer()
  return (
    <div
      role="dialog"
      aria-modal
      aria-label={title}
      className="bubble flex max-h-[85%] min-h-1/2 w-[calc(100%-40px)] flex-col overflow-hidden rounded-card bg-raised shadow-xl"
    >
      <div className="flex shrink-0 items-center bg-band pl-4 text-white">
        <h2 className="min-w-0 flex-1 break-keep py-2 font-medium text-base">{title}</h2>
        <IconButton label="关闭" onPressed={() => close()}>
          <X className="size-5" />
        </IconButton>
      </div>
      <div className="flex min-h-0 flex-auto flex-col overflow-y-auto overscroll-contain">
        {children}
      </div>
      {footer && <div className="flex shrink-0 gap-2 border-hint/20 border-t p-2">{footer}</div>}
    </div>
  )
}
