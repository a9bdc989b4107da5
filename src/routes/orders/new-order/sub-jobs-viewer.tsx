import { selectContent } from '#/base/select-content'
import { useController } from '#/base/state/use-controller'
import type { ValueController } from '#/base/state/value-controller'
import type { SubJobItem } from './order-values'

interface SubJobsViewerProps {
  controller: ValueController<readonly SubJobItem[]>
}

/** The parts of a package, whose counts and prices can be changed for this one order. */
export function SubJobsViewer({ controller: given }: SubJobsViewerProps) {
  const [controller, jobs = []] = useController(given)

  function change(job: SubJobItem, typed: Partial<SubJobItem>) {
    controller.value = jobs.map(other => (other === job ? { ...job, ...typed } : other))
  }

  return (
    <div className="p-3">
      <div className="rounded-card bg-page px-2.5 pb-1">
        <h3 className="mb-1 border-line border-b py-2 text-hint">套餐明细：</h3>
        {jobs.map(job => (
          <div
            key={job.code}
            className="grid grid-cols-[2fr_3fr_4fr] items-center gap-1.5 py-1 *:min-w-0"
          >
            <span>{job.name}</span>
            <span className="flex items-center gap-1 whitespace-nowrap">
              <Field
                label={`${job.name}数量`}
                text={job.count}
                onChanged={count => change(job, { count })}
              />
              {job.unit ?? '　'}
            </span>
            <span className="flex items-center whitespace-nowrap text-xs">
              单价：
              <Field
                label={`${job.name}单价`}
                text={job.price}
                onChanged={price => change(job, { price })}
              />
              &nbsp;元
            </span>
          </div>
        ))}
      </div>
    </div>
  )
}

interface FieldProps {
  label: string
  text: string
  onChanged: (text: string) => void
}

function Field({ label, text, onChanged }: FieldProps) {
  return (
    <input
      className="h-10 w-full min-w-0 rounded bg-card px-1 text-right text-sm outline-none"
      aria-label={label}
      autoComplete="off"
      value={text}
      onFocus={selectContent}
      onChange={event => onChanged(event.target.value)}
    />
  )
}
