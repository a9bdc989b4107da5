import { useState } from 'react'
import { type AgeRange, SalaryRange, unlimited } from '#/models/age-salary-ranges'
import { BorderTextField } from '#/widgets/border-text-field'
import { showBottomPopup } from '#/widgets/pickers/bottom-popup'
import { Wheel } from '#/widgets/pickers/wheel'

export const salarySteps = [0, 1000, 2000, 3000, 4000, 5000, 10_000, 20_000]
const ages = Array.from({ length: 51 }, (_, index) => 20 + index)

/** What two wheels offer, the second one depending on the first. */
interface Scale {
  labels: readonly [string, string]
  starts: readonly number[]
  endsFrom: (start: number) => readonly number[]
  /** Which of those the second wheel turns to when the first has been turned. */
  nextEnd: number
}

const salaryScale: Scale = {
  labels: ['最低薪资(元)', '最高薪资(元)'],
  starts: salarySteps,
  endsFrom: start => [...salarySteps.filter(step => step >= start), unlimited],
  nextEnd: 1,
}

const ageScale: Scale = {
  labels: ['最小年龄(岁)', '最大年龄(岁)'],
  starts: ages,
  endsFrom: start => ages.filter(age => age >= start),
  nextEnd: 0,
}

/** A range of the wheels, or whatever was typed; nothing when that is no range. */
export function pickSalaryRange(chosen?: SalaryRange) {
  const value = chosen ?? { min: 0, max: 1000 }
  return showBottomPopup<SalaryRange | undefined>({
    isRequired: true,
    extent: 340,
    value,
    content: report => <SalaryRangePicker initial={value} onChanged={report} />,
  })
}

export function pickAgeRange(chosen?: AgeRange) {
  const value = fitted(ageScale, chosen ?? { min: 20, max: 20 })
  return showBottomPopup<AgeRange>({
    isRequired: true,
    value,
    content: report => <RangeWheels scale={ageScale} initial={value} onChanged={report} />,
  })
}

interface RangePickerProps<T> {
  initial: AgeRange | SalaryRange
  onChanged: (range: T) => void
}

function SalaryRangePicker({ initial, onChanged }: RangePickerProps<SalaryRange | undefined>) {
  const [text, setText] = useState(() => SalaryRange.formatter(initial))
  return (
    <>
      <div className="px-3 pt-3">
        <BorderTextField
          value={text}
          hintText="自定义金额(元)"
          onChanged={text => {
            setText(text)
            onChanged(SalaryRange.parse(text))
          }}
        />
      </div>
      <RangeWheels
        scale={salaryScale}
        initial={initial}
        onChanged={range => {
          setText(SalaryRange.formatter(range))
          onChanged(range)
        }}
      />
    </>
  )
}

function RangeWheels({ scale, initial, onChanged }: RangePickerProps<AgeRange> & { scale: Scale }) {
  const [{ min, max }, setRange] = useState(() => fitted(scale, initial))
  const format = (value: number) => (value === unlimited ? '以上' : String(value))

  function change(range: { min: number; max: number }) {
    setRange(range)
    onChanged(range)
  }

  return (
    <>
      <div className="grid shrink-0 grid-cols-2 pt-3 text-center text-hint">
        {scale.labels.map(label => (
          <span key={label}>{label}</span>
        ))}
      </div>
      <div className="flex min-h-0 flex-1">
        <Wheel
          label={scale.labels[0]}
          items={scale.starts}
          value={min}
          onChanged={min => change({ min, max: scale.endsFrom(min)[scale.nextEnd] ?? min })}
        />
        <Wheel
          label={scale.labels[1]}
          items={scale.endsFrom(min)}
          value={max}
          format={format}
          onChanged={max => change({ min, max })}
        />
      </div>
    </>
  )
}

/** The range itself, or the next one that the wheels offer. */
function fitted({ starts, endsFrom }: Scale, range: AgeRange | SalaryRange) {
  const min = next(starts, range.min ?? 0)
  return { min, max: next(endsFrom(min), range.max ?? unlimited) }
}

const next = (steps: readonly number[], value: number) =>
  steps.find(step => step >= value) ?? (steps.at(-1) as number)
