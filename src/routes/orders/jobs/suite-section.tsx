import { useState } from 'react'
import { parseTypedWhole } from '#/base/parse-number'
import { selectContent } from '#/base/select-content'
import type { Job } from '#/models/orders/job'
import { hasChoice } from '#/models/values/choice'
import { IconButton } from '#/widgets/controls/icon-button'
import { ChoiceMultiTile } from '#/widgets/form/choices/choice-multi-tile'
import { FormGroup } from '#/widgets/form/form-group'
import { DoubleInputTile } from '#/widgets/form/inputs/input-tile'
import type { Form } from '#/widgets/form/use-form'
import MinusCircle from '~icons/ph/minus-circle-fill'
import { countKey, type JobValues } from './job-values'

interface SuiteSectionProps {
  form: Form<JobValues>
  /** The single services that it can be made of. */
  parts: readonly Job[]
}

/** What a package costs, and how much of which services is in it. */
export function SuiteSection({ form: { rows, values, set }, parts }: SuiteSectionProps) {
  const { subJobs = [] } = values

  /** What is taken out forgets its count. */
  function keep(kept: Job[] = []) {
    const others = subJobs.filter(job => !hasChoice(kept, job))
    set({ subJobs: kept, ...Object.fromEntries(others.map(job => [countKey(job), undefined])) })
  }

  return (
    <FormGroup>
      <DoubleInputTile label="售价" hintText="请输入套餐售价" controller={rows.suitePrice} />
      <div className="flow-root">
        <ChoiceMultiTile
          label="套餐内容"
          hintText="添加服务"
          pickerType="keyedlist"
          choices={parts}
          choiceFormatter={partText}
          valueFormatter={() => '添加服务'}
          controller={rows.subJobs}
          onValueChanged={keep}
        />
        <div className="mx-3 mb-3 divide-y divide-line rounded-card bg-page empty:hidden">
          {subJobs.map(job => (
            <SubJobRow
              key={job.code}
              job={job}
              count={values[countKey(job)]}
              onCounted={count => set({ [countKey(job)]: count })}
              onRemove={() => keep(subJobs.filter(other => other !== job))}
            />
          ))}
        </div>
      </div>
    </FormGroup>
  )
}

const partText = ({ name = '[未命名]', status }: Job) =>
  status === false ? `${name} [未启用]` : name

interface SubJobRowProps {
  job: Job
  count?: number
  onCounted: (count: number | undefined) => void
  onRemove: () => void
}

function SubJobRow({ job, count, onCounted, onRemove }: SubJobRowProps) {
  const [typed, setTyped] = useState('')
  // The text stays as it was typed, until a save brings a colleague's count.
  const text = parseTypedWhole(typed) === count ? typed : `${count ?? ''}`

  return (
    <div className="flex items-center pr-3">
      <IconButton label={`移除${job.name}`} onPressed={onRemove}>
        <MinusCircle className="size-5 text-danger" />
      </IconButton>
      <label className="flex min-w-0 flex-1 items-center gap-1.5">
        <span className="min-w-0 flex-1 py-1">{job.name}</span>
        <input
          inputMode="numeric"
          className="h-11 w-18 bg-transparent text-right text-base outline-none placeholder:text-hint placeholder:text-xs"
          placeholder="请输入数字"
          value={text}
          onFocus={selectContent}
          onChange={({ target }) => {
            setTyped(target.value)
            onCounted(parseTypedWhole(target.value))
          }}
        />
        <span className="shrink-0 text-hint">{job.unit?.name}</span>
      </label>
    </div>
  )
}
