import { useController } from '#/base/state/use-controller'
import type { ValueController } from '#/base/state/value-controller'
import { JobType } from '#/models/values/job-type'
import { ChoiceSingleTile } from '#/widgets/form/choices/choice-single-tile'
import Check from '~icons/ph/check-bold'

const explanations = new Map<JobType, string>([
  [JobType.times, '(指单次的家庭日常保洁,油烟机清洗等)'],
  [JobType.suite, '(指家庭保洁套餐,或产后修复套餐等项目)'],
  [JobType.period, '(指月嫂,保姆等中介类的长单)'],
])

/** The row for how a job is sold, whose sheet explains the choices. */
export function ServiceTypeTile({ controller }: { controller: ValueController<JobType> }) {
  const [, current] = useController(controller)
  return (
    <ChoiceSingleTile
      label="类型"
      hintText="请选择项目类型"
      pickerType="bottomSheet"
      choices={[...explanations.keys()]}
      controller={controller}
      choiceBuilder={type => (
        <span className="relative flex flex-1 flex-col py-0.5">
          {type.name}
          <span className="text-hint text-xs">{explanations.get(type)}</span>
          {type === current && (
            <Check
              role="img"
              aria-label="已选"
              className="absolute inset-y-0 right-0 my-auto size-4.5 text-link"
            />
          )}
        </span>
      )}
    />
  )
}
