import type { ReactNode } from 'react'
import type { JobType } from '#/models/values/job-type'
import { Card } from '#/widgets/frame/card'
import type { IconComponent } from '#/widgets/icons/icon-component'

interface LargeTileItemProps {
  title: ReactNode
  trailing?: ReactNode
  /** What a tap anywhere does, but on the buttons in it. */
  onPressed: () => void
  /** Its buttons. */
  footer?: ReactNode
  children: ReactNode
}

/** The card of an order in a list. */
export function LargeTileItem({
  title,
  trailing,
  onPressed,
  footer,
  children,
}: LargeTileItemProps) {
  return (
    <Card isFlush className="relative px-3">
      <button
        type="button"
        className="flex min-h-11 w-full flex-wrap items-center justify-between gap-x-2 border-line border-b py-1 text-left before:absolute before:inset-0 active:before:bg-hint/10"
        onClick={onPressed}
      >
        <span className="text-hint">{title}</span>
        <span className="ml-auto font-medium">{trailing}</span>
      </button>
      <div className="flex flex-col gap-2 py-3">{children}</div>
      {footer && <div className="border-line border-t py-2.5">{footer}</div>}
    </Card>
  )
}

/** By the code of the status, which means the same for sale orders and work orders. */
export const statusColors = {
  0: 'text-warning',
  5: 'text-link',
  10: 'text-success',
  99: 'text-hint',
}

interface IconAttributeTitleProps {
  icon: IconComponent
  className?: string
  children: ReactNode
}

/** A line of that card, with an icon in place of a label. */
export function IconAttributeTitle({
  icon: Icon,
  className = '',
  children,
}: IconAttributeTitleProps) {
  return (
    <div className={`flex gap-2 leading-5 ${className}`}>
      <Icon className="mt-px size-4.5 shrink-0 text-hint" />
      <div className={`min-w-0 flex-1 ${typeof children === 'string' ? 'line-clamp-2' : ''}`}>
        {children}
      </div>
    </div>
  )
}

/** "单", "套" or "家" in front of the name of a job. */
export function JobTypeBadge({ type }: { type?: JobType }) {
  return (
    <span className="mr-1.5 inline-block size-4.5 rounded border border-warning text-center align-[1.5px] font-normal text-warning text-xs leading-4">
      {type?.name.charAt(0) ?? '未'}
    </span>
  )
}
