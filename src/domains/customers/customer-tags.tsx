import type { ReactNode } from 'react'
import { readable, translucent } from '#/base/colors'
import { type CustomerTag, customerTagColor } from '#/models/customers/customer-tag'

/** A customer's tags, on as many lines as they need. */
export function CustomerTags({ tags = [] }: { tags?: readonly CustomerTag[] }) {
  if (!tags.length) return null
  return (
    <span className="flex flex-wrap gap-x-2 gap-y-1">
      {tags.map(tag => (
        <TagChip key={tag.code} tag={tag} className="px-1 text-xs leading-4.5" />
      ))}
    </span>
  )
}

interface TagChipProps {
  tag: CustomerTag
  /** Its size. */
  className: string
  /** Follows the name. */
  children?: ReactNode
}

export function TagChip({ tag, className, children }: TagChipProps) {
  const red = customerTagColor(tag)
  return (
    <span
      className={`border border-accent/40 bg-accent/10 text-accent ${className}`}
      style={
        red
          ? { color: readable(red), borderColor: red, background: translucent(red, '10%') }
          : undefined
      }
    >
      {tag.name}
      {children}
    </span>
  )
}
