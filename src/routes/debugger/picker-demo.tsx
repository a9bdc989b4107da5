import { type ReactNode, useState } from 'react'
import { type DateRange, nextYear } from '#/base/dates/date-range'
import { today } from '#/base/dates/dates'
import { Time } from '#/models/values/time'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { ChoiceDateRangeTile } from '#/widgets/form/choices/choice-date-range-tile'
import { FormGroup } from '#/widgets/form/form-group'
import { useForm } from '#/widgets/form/use-form'
import { Card } from '#/widgets/frame/card'
import {
  showDatePicker,
  showDateTimePicker,
  showTimePicker,
} from '#/widgets/pickers/datetime/date-picker'
import { DateRangePicker, showDateRangePicker } from '#/widgets/pickers/datetime/date-range-picker'
import { DateWheels } from '#/widgets/pickers/datetime/date-wheels'

const minuteTicks = [0, 15, 30, 45]

/** Each picker twice with one value: on the page, and as the popup of its button. */
export function PickerDemo() {
  const [date, setDate] = useState<Date | undefined>(today)
  const [time, setTime] = useState<Date | undefined>(() => new Date())
  const [datetime, setDatetime] = useState(time)
  const { rows } = useForm<{ period: DateRange }>()

  async function pickDate() {
    const result = await showDatePicker({ date, isRequired: true })
    if (result?.action === 'confirm') setDate(result.data)
  }

  async function pickTime() {
    const result = await showTimePicker({
      time: time && Time.of(time),
      minuteTicks,
      isRequired: true,
    })
    if (result?.action === 'confirm') setTime(result.data.toDate())
  }

  async function pickDatetime() {
    const result = await showDateTimePicker({ datetime, minuteTicks, isRequired: true })
    if (result?.action === 'confirm') setDatetime(result.data)
  }

  return (
    <>
      <PickerCard buttonText="选择日期" onPressed={pickDate}>
        <DateWheels pickMode="ymd" value={date} onChanged={setDate} />
      </PickerCard>
      <PickerCard buttonText="选择时间" onPressed={pickTime}>
        <DateWheels pickMode="hms" minuteTicks={minuteTicks} value={time} onChanged={setTime} />
      </PickerCard>
      <PickerCard buttonText="选择日期时间" onPressed={pickDatetime}>
        <DateWheels
          pickMode="ymdhms"
          minuteTicks={minuteTicks}
          value={datetime}
          onChanged={setDatetime}
        />
      </PickerCard>
      <RangeDemo />
      <FormGroup>
        <ChoiceDateRangeTile
          label="日期范围"
          formatString="yyyy年MM月dd日"
          controller={rows.period}
        />
      </FormGroup>
    </>
  )
}

function RangeDemo() {
  const [range, setRange] = useState(nextYear)
  // The wheels start anew on each range that the popup gives.
  const [start, setStart] = useState({ range, count: 0 })

  async function pick() {
    console.debug(range)
    const result = await showDateRangePicker({ range, isRequired: true })
    if (result?.action !== 'confirm') return
    setRange(result.data)
    setStart({ range: result.data, count: start.count + 1 })
  }

  function change(changed: DateRange) {
    for (const line of ['onDateRangeChanged Start', range, changed, 'onDateRangeChanged End']) {
      console.debug(line)
    }
    setRange(changed)
  }

  return (
    <PickerCard buttonText="选择日期范围" onPressed={pick}>
      <DateRangePicker
        key={start.count}
        allowInfinity
        initialValue={start.range}
        onChanged={change}
      />
    </PickerCard>
  )
}

interface PickerCardProps {
  buttonText: string
  onPressed: () => void
  children: ReactNode
}

function PickerCard({ buttonText, onPressed, children }: PickerCardProps) {
  return (
    <Card isFlush className="flex flex-col">
      <div className="flex h-28">{children}</div>
      <PrimaryButton
        buttonType="outline"
        size="small"
        className="m-2 self-end"
        onPressed={onPressed}
      >
        {buttonText}
      </PrimaryButton>
    </Card>
  )
}
