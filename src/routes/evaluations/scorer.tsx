import { useController } from '#/base/state/use-controller'
import type { ValueController } from '#/base/state/value-controller'
import type { Aspect } from '#/models/api/evaluate/evaluation-content'
import Star from '~icons/ph/star'
import StarFill from '~icons/ph/star-fill'

/** Spread out to the same width. */
const labels: Record<Aspect, string> = {
  skill: '工作技能',
  manner: '工作态度',
  morals: '诚　　信',
  duty: '责  任  心',
}

const starTexts = ['差评', '一般', '不错', '满意', '超赞']

const spoken = (aspect: Aspect) => labels[aspect].replace(/\s/g, '')

/** How well an auntie did in one respect. */
export function Score({ aspect, value = 0 }: { aspect: Aspect; value?: number }) {
  return (
    <span role="img" aria-label={`${spoken(aspect)} ${value}星`} className="flex items-center">
      <span className="w-15 shrink-0 whitespace-pre text-hint">{labels[aspect]}</span>
      {starTexts.map((text, index) => (
        <StarIcon key={text} isLit={index < value} className="size-3.5" />
      ))}
    </span>
  )
}

interface ScorerProps {
  aspect: Aspect
  controller: ValueController<number>
}

/** A row of a form that gives one to five stars. */
export function Scorer({ aspect, controller: given }: ScorerProps) {
  const [controller, value = 0] = useController(given)
  return (
    <fieldset aria-label={spoken(aspect)} className="flex min-w-0 items-center px-3">
      <span className="w-15 shrink-0 whitespace-pre">{labels[aspect]}</span>
      {starTexts.map((text, index) => (
        <button
          key={text}
          type="button"
          aria-label={text}
          aria-pressed={index + 1 === value}
          className="flex h-11 max-w-11 flex-1 items-center justify-center active:opacity-60"
          onClick={() => {
            controller.value = index + 1
          }}
        >
          <StarIcon isLit={index < value} className="size-6" />
        </button>
      ))}
      <span className="ml-auto w-10 shrink-0 text-right text-hint">{starTexts[value - 1]}</span>
    </fieldset>
  )
}

function StarIcon({ isLit, className }: { isLit: boolean; className: string }) {
  return isLit ? (
    <StarFill className={`shrink-0 text-amber-400 ${className}`} />
  ) : (
    <Star className={`shrink-0 text-hint ${className}`} />
  )
}
