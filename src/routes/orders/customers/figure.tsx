import { toStringAsGood } from '#/base/numbers'

/** A count or an amount of yuan; one that is missing is 0. */
export const figureText = (value = 0) => toStringAsGood(value, 2)

interface FigureProps {
  label: string
  value?: number
  isLarge?: boolean
}

/** A number under what it stands for. */
export function Figure({ label, value, isLarge }: FigureProps) {
  return (
    <span className="flex flex-col">
      <span className="text-xs">{label}</span>
      <span className={`font-semibold tabular-nums ${isLarge ? 'text-3xl' : 'text-xl leading-6'}`}>
        {figureText(value)}
      </span>
    </span>
  )
}
