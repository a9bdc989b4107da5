import { useState } from 'react'
import { monthDaysText, weekdaysText } from '#/base/dates/day-lists'
import { range } from '#/base/numbers'
import type { ValueController } from '#/base/state/value-controller'
import { pushDialog } from '#/common/navigation/navigator'
import type { Close } from '#/common/navigation/route-types'
import { confirmed } from '#/models/route-result'
import { toggleChoice } from '#/models/values/choice'
import { TitledDialog } from '#/routes/orders/components/titled-dialog'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { ChoiceTile } from '#/widgets/form/choices/choice-tile'
import CheckSquare from '~icons/ph/check-square-fill'
import Square from '~icons/ph/square'

const modes = {
  week: {
    title: '选择星期:',
    hintText: '默认星期一',
    all: range(1, 7),
    columns: 'grid-cols-2',
    name: (day: number) => `星期${'一二三四五六日'.charAt(day - 1)}`,
    format: weekdaysText,
    /** Answers as they stand. */
    shortcuts: { 工作日: range(1, 5), 周末: [6, 7] },
  },
  month: {
    title: '选择日期:',
    hintText: '默认当月一号',
    all: range(1, 31),
    columns: 'grid-cols-4',
    name: (day: number) => `${day}号`,
    format: monthDaysText,
    /** Selections to go on from. */
    shortcuts: { 清空选择: [], 全部选择: range(1, 31) },
  },
}

type DaysPickMode = keyof typeof modes

interface DaysTileProps {
  mode: DaysPickMode
  controller: ValueController<number[]>
}

/** A row for the weekdays, or the days of the month, on which a rule comes round. */
export function DaysTile({ mode, controller }: DaysTileProps) {
  const pick = (days: number[] = []) =>
    pushDialog<number[]>(close => <DaysPicker mode={mode} days={days} close={close} />).then(
      confirmed,
    )

  return (
    <ChoiceTile
      label="重复"
      hintText={modes[mode].hintText}
      valueFormatter={modes[mode].format}
      controller={controller}
      onShowPicker={pick}
    />
  )
}

interface DaysPickerProps {
  mode: DaysPickMode
  days: readonly number[]
  close: Close<number[]>
}

function DaysPicker({ mode, days, close }: DaysPickerProps) {
  const { title, all, columns, name, shortcuts } = modes[mode]
  const [ticked, setTicked] = useState(days)
  const finish = (days: readonly number[]) => close(all.filter(day => days.includes(day)))
  const takeShortcut = mode === 'week' ? finish : setTicked

  return (
    <TitledDialog
      title={title}
      footer={
        <>
          {Object.entries(shortcuts).map(([text, days]) => (
            <PrimaryButton
              key={text}
              size="small"
              buttonType="outline"
              onPressed={() => takeShortcut(days)}
            >
              {text}
            </PrimaryButton>
          ))}
          <PrimaryButton size="small" className="flex-1" onPressed={() => finish(ticked)}>
            确定
          </PrimaryButton>
        </>
      }
    >
      <div className={`grid flex-auto ${columns}`}>
        {all.map(day => {
          const isTicked = ticked.includes(day)
          const Box = isTicked ? CheckSquare : Square
          return (
            <button
              key={day}
              type="button"
              aria-pressed={isTicked}
              className="flex min-h-11 items-center justify-center gap-1 border-line border-r border-b active:bg-hint/10"
              onClick={() => setTicked(toggleChoice(ticked, day))}
            >
              <Box className={`size-4.5 ${isTicked ? 'text-accent' : 'text-hint'}`} />
              {name(day)}
            </button>
          )
        })}
      </div>
    </TitledDialog>
  )
}
