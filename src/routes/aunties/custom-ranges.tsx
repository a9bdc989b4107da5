import { useState } from 'react'
import { range } from '#/base/numbers'
import { pushPopup } from '#/common/navigation/navigator'
import type { Close } from '#/common/navigation/route-types'
import { showToast } from '#/common/navigation/toast'
import { RangeWheels } from '#/domains/people/range-picker'
import {
  type AgeRange,
  rangeMistake,
  SalaryRange,
  unlimited,
} from '#/models/values/age-salary-ranges'
import { BorderTextField } from '#/widgets/controls/fields/border-text-field'
import { BottomPanel } from '#/widgets/overlays/bottom-panel'
import { PickerBar } from '#/widgets/overlays/bottom-popup'
import { Wheel } from '#/widgets/pickers/wheel'

export const salarySteps = [0, 1000, 2000, 3000, 4000, 5000, 10_000, 20_000]
const ages = range(20, 70)

const maxSalaries = (min: number) => [...salarySteps.filter(step => step >= min), unlimited]
const maxAges = (min: number) => ages.filter(age => age >= min)

/** The choice itself, else the next higher one, else the highest. */
const snap = (value: number, choices: readonly number[]) =>
  choices.find(choice => choice >= value) ?? Math.max(...choices)

/** Asks for salaries to filter by. A text that names none gives an empty list. */
export function pickCustomSalary(start: SalaryRange = {}) {
  return pushPopup<SalaryRange[]>(close => <SalaryPopup start={start} close={close} />)
}

/** Asks for ages to filter by. */
export function pickCustomAge(start: AgeRange = {}) {
  return pushPopup<AgeRange[]>(close => <AgePopup start={start} close={close} />)
}

interface PopupProps<Range> {
  start: Range
  close: Close<Range[]>
}

/** Turning the wheels writes the text, and the text is what counts. */
function SalaryPopup({ start, close }: PopupProps<SalaryRange>) {
  const [{ min, max }, setRange] = useState(() => {
    const min = snap(start.min ?? 0, salarySteps)
    return { min, max: snap(start.max ?? 1000, maxSalaries(min)) }
  })
  const [typed, setTyped] = useState<string>()
  const text = typed ?? SalaryRange.formatter({ min, max })

  function turn(min: number, max = snap(min + 1, maxSalaries(min))) {
    setRange({ min, max })
    setTyped(undefined)
  }

  function confirm() {
    const mistake = rangeMistake(text ?? '')
    if (mistake) return showToast(mistake)
    const salary = SalaryRange.parse(text ?? '')
    close(salary ? [salary] : [])
  }

  return (
    <BottomPanel label="薪资范围" extent={300}>
      <PickerBar onCancel={() => close()} onConfirm={confirm}>
        <BorderTextField value={text} hintText="自定义金额(元)" onChanged={setTyped} />
      </PickerBar>
      <RangeWheels labels={['最低薪资(元)', '最高薪资(元)']}>
        <Wheel label="最低薪资(元)" items={salarySteps} value={min} onChanged={turn} />
        <Wheel
          label="最高薪资(元)"
          items={maxSalaries(min)}
          value={max}
          format={max => (max === unlimited ? '以上' : `${max}`)}
          onChanged={max => turn(min, max)}
        />
      </RangeWheels>
    </BottomPanel>
  )
}

function AgePopup({ start, close }: PopupProps<AgeRange>) {
  const [{ min, max }, setRange] = useState(() => {
    const min = snap(start.min ?? 0, ages)
    return { min, max: snap(start.max ?? 0, maxAges(min)) }
  })
  return (
    <BottomPanel label="年龄范围" extent={300}>
      <PickerBar onCancel={() => close()} onConfirm={() => close([{ min, max }])} />
      <RangeWheels labels={['最小年龄(岁)', '最大年龄(岁)']}>
        <Wheel
          label="最小年龄(岁)"
          items={ages}
          value={min}
          onChanged={min => setRange({ min, max: min })}
        />
        <Wheel
          label="最大年龄(岁)"
          items={maxAges(min)}
          value={max}
          onChanged={max => setRange({ min, max })}
        />
      </RangeWheels>
    </BottomPanel>
  )
}
