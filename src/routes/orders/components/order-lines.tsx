import type { ReactNode } from 'react'
import type { JobType } from '#/models/values/job-type'
import type { IconComponent } from '#/widgets/icons/icon-component'
import Hash from '~icons/ph/hash'
import { CopyLink } from './copy-link'

interface IconAttributeTitleProps {
  icon: IconComponent
  className?: string
  children: ReactNode
}

/** A line of an order's card, with an icon in place of a label. */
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

/** The number of an order, to copy. */
export function NumberLine({ number }: { number?: string }) {
  return (
    <IconAttributeTitle icon={Hash}>
      {number}
      <CopyLink text={number} />
    </IconAttributeTitle>
  )
}

/** By the code of the status, which means the same for sale orders and work orders. */
export const statusColors = {
  0: 'text-warning',
  5: 'text-link',
  10: 'text-success',
  99: 'text-hint',
}
