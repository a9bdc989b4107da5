import { useController } from '#/base/state/use-controller'
import type { ValueController } from '#/base/state/value-controller'
import { useLongPress } from '#/base/use-long-press'
import type { Skill } from '#/models/aunties/skill'
import { LineField } from '#/widgets/controls/fields/line-field'

const colors = {
  free: 'border-hint/40 bg-hint/10',
  chosen: 'border-accent bg-accent/10 text-accent',
  /** The service does not know it yet. */
  typed: 'border-success border-dashed bg-success/10 text-success',
}

interface SkillItemProps {
  skill: Skill
  isChosen?: boolean
  onPressed: () => void
  onLongPress?: () => void
}

export function SkillItem({ skill, isChosen = false, onPressed, onLongPress }: SkillItemProps) {
  const presses = useLongPress(onLongPress, onPressed)
  const color = isChosen ? (skill.code ? 'chosen' : 'typed') : 'free'
  return (
    <button
      type="button"
      aria-pressed={isChosen}
      className={`relative min-h-9 select-none rounded-md border px-2.5 [overflow-wrap:anywhere] after:absolute after:-inset-1.25 active:opacity-60 ${colors[color]}`}
      {...presses}
    >
      {skill.name}
    </button>
  )
}

interface SkillInputProps {
  hintText: string
  controller?: ValueController<string>
  /** Gets the trimmed name. The field is emptied unless it answers false. */
  onSubmitted: (name: string) => unknown
}

export function SkillInput({ hintText, controller: given, onSubmitted }: SkillInputProps) {
  const [controller, text = ''] = useController(given)

  async function submit() {
    const name = text.trim()
    if (!name || (await onSubmitted(name)) !== false) controller.clear()
  }

  return (
    <LineField
      className="h-9 min-w-0 grow basis-32 border-line border-b bg-transparent px-1 focus:border-accent"
      hintText={hintText}
      textInputAction="go"
      value={text}
      onChanged={text => {
        controller.value = text
      }}
      onSubmitted={submit}
    />
  )
}
