import { type ReactNode, useState } from 'react'
import { AgeRange, rangeMistake, SalaryRange, unlimited } from '#/models/values/age-salary-ranges'
import { BorderTextField } from '#/widgets/controls/fields/border-text-field'
import { showBottomPopup } from '#/widgets/overlays/bottom-popup'
import { Wheel } from '#/widgets/pickers/wheel'

type End = number | undefined

/** What tells a range of ages from one of salaries. */
interface Kind<T> {
  hintText: string
  labels: readonly [min: string, max: string]
  unit: string
  parse: (text: string) => T
  formatter: (range: AgeRange) => string | undefined
  /** What can stand behind a minimum. Without a maximum, the minimum itself is the upper limit. */
  endsFor: (min: number, choices: readonly number[]) => readonly End[]
  /** Where the second wheel turns when it can not stay behind the first. */
  leastEnd: (min: number, ends: readonly End[]) => End
}

const age: Kind<AgeRange> = {
  hintText: '自定义年龄(岁)',
  labels: ['最小年龄(岁)', '最大年龄(岁)'],
  unit: '岁',
  ...AgeRange,
  endsFor: (min, choices) => [undefined, ...choices.filter(age => age >= min), unlimited],
  leastEnd: (min, ends) => ends.find(age => age && age >= Math.ceil(min / 5) * 5),
}

const salary: Kind<SalaryRange | undefined> = {
  hintText: '自定义金额(元)',
  labels: ['最低薪资(元)', '最高薪资(元)'],
  unit: '',
  ...SalaryRange,
  endsFor: (min, choices) => [...choices.filter(salary => salary && salary >= min), unlimited],
  leastEnd: (min, ends) => ends[min ? 1 : 0],
}

interface RangePickerOptions {
  isRequired?: boolean
  /** The numbers on the wheels, in ascending order. */
  choices: readonly number[]
  /** Also one that the wheels do not offer. */
  value?: AgeRange | SalaryRange
}

export const showAgeRangePicker = (options: RangePickerOptions) => showRangePicker(age, options)
export const showSalaryRangePicker = (options: RangePickerOptions) =>
  showRangePicker(salary, options)

function showRangePicker<T>(kind: Kind<T>, { isRequired, choices, value }: RangePickerOptions) {
  const min = (choices.find(choice => choice >= (value?.min ?? 0)) ?? choices.at(-1)) as number
  const ends = kind.endsFor(min, choices)
  const wanted = value?.max
  const max = wanted === undefined ? ends[0] : ends.find(end => end && end >= wanted)
  const text = kind.formatter(value ?? { min, max }) ?? ''
  return showBottomPopup<T>({
    isRequired,
    extent: 340,
    value: kind.parse(text),
    content: report => (
      <RangePicker kind={kind} choices={choices} start={{ min, max, text }} onChanged={report} />
    ),
  })
}

interface RangePickerProps<T> {
  kind: Kind<T>
  choices: readonly number[]
  start: { min: number; max: End; text: string }
  onChanged: (range: T, mistake?: string) => void
}

/** Turning the wheels writes the text, and the text is what counts: any range can be typed. */
function RangePicker<T>({ kind, choices, start, onChanged }: RangePickerProps<T>) {
  const [{ min, max, text }, setState] = useState(start)
  const ends = kind.endsFor(min, choices)

  function change(min: number, max: End, text = kind.formatter({ min, max }) ?? '') {
    setState({ min, max, text })
    onChanged(kind.parse(text), rangeMistake(text))
  }

  function turnMin(min: number) {
    const ends = kind.endsFor(min, choices)
    const least = kind.leastEnd(min, ends)
    const canStay = max === undefined || (ends.includes(max) && max > (least ?? 0))
    change(min, canStay ? max : least)
  }

  return (
    <>
      <div className="px-4 pt-3">
        <BorderTextField
          value={text}
          hintText={kind.hintText}
          onChanged={text => change(min, max, text)}
        />
      </div>
      <RangeWheels labels={kind.labels}>
        <Wheel
          label={kind.labels[0]}
          items={choices}
          value={min}
          format={min => min + kind.unit}
          onChanged={turnMin}
        />
        <Wheel
          label={kind.labels[1]}
          items={ends}
          value={max}
          format={max => (max === unlimited ? '以上' : max ? max + kind.unit : '以内')}
          onChanged={max => change(min, max)}
        />
      </RangeWheels>
    </>
  )
}

interface RangeWheelsProps {
  labels: readonly [min: string, max: string]
  children: ReactNode
}

/** The wheels for the two ends of a range, under their heads. */
export function RangeWheels({ labels, children }: RangeWheelsProps) {
  return (
    <>
      <div className="grid shrink-0 grid-cols-2 pt-3 text-center text-hint">
        {labels.map(label => (
          <span key={label}>{label}</span>
        ))}
      </div>
      <div className="flex min-h-0 flex-1">{children}</div>
    </>
  )
}
