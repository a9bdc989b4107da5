import type { ValueController } from '#/base/state/value-controller'
import { StringInputTile } from './input-tile'

interface TextAreaProps {
  caption?: string
  hintText?: string
  controller: ValueController<string>
}

/** Several lines of text over the whole width, in line with the labels of the rows above. */
export function TextArea({ caption, ...field }: TextAreaProps) {
  return (
    <div className="pl-1.25">
      {caption && <h2 className="px-2 pt-3 text-base">{caption}</h2>}
      <StringInputTile keyboardType="multiline" suffixHold={false} {...field} />
    </div>
  )
}
