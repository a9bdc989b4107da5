import type { ValueController } from '#/base/state/value-controller'
import { StringInputTile } from './input-tile'

interface TextAreaProps {
  caption?: string
  hintText?: string
  controller: ValueController<string>
}

/** Several lines of text over the whole width. */
export function TextArea({ caption, ...field }: TextAreaProps) {
  return (
    <div>
      {caption && <h2 className="px-3.25 pt-3 text-base">{caption}</h2>}
      <StringInputTile keyboardType="multiline" suffixHold={false} {...field} />
    </div>
  )
}
