import type { ComponentProps, ReactNode } from 'react'
import { StringInputTile } from './input-tile'

interface TextAreaProps extends ComponentProps<typeof StringInputTile> {
  caption?: string
  /** A small button at the end of the caption's line. */
  action?: ReactNode
}

/** Several lines of text over the whole width. */
export function TextArea({ caption, action, ...field }: TextAreaProps) {
  return (
    <div>
      {caption && (
        <div className="flex items-center justify-between pt-3 pr-3 pl-3.25">
          <h2 className="text-base">{caption}</h2>
          {action}
        </div>
      )}
      <StringInputTile keyboardType="multiline" suffixHold={false} {...field} />
    </div>
  )
}
