import { type ReactNode, useState } from 'react'
import { pushPopup } from '#/common/navigation/navigator'
import type { Close } from '#/common/navigation/route-types'
import { basicsUtils } from '#/common/reference/basics-utils'
import { jobUtils } from '#/common/reference/job-utils'
import { AgeRange, SalaryRange, unlimited } from '#/models/values/age-salary-ranges'
import { choiceText } from '#/models/values/choice'
import { Animal, Constellation, Gender } from '#/models/values/personal-values'
import { AuntieStatus } from '#/models/values/statuses'
import { DangerButton, PrimaryButton } from '#/widgets/controls/buttons'
import { CheckedLabel } from '#/widgets/controls/checked-label'
import { CheckedLabelGridView } from '#/widgets/controls/checked-label-grid-view'
import { SideDrawer } from '#/widgets/overlays/side-drawer'
import { type Choices, ChoicesView } from '#/widgets/pickers/choices-view'
import CaretDown from '~icons/ph/caret-down'
import type { AuntieFilters } from './auntie-list'
import { pickCustomAge, pickCustomSalary, salarySteps } from './custom-ranges'

/** Lets the user set all filters at once. Gives nothing when the drawer was left otherwise. */
export function showAuntiesDrawer(filters: AuntieFilters) {
  return pushPopup<AuntieFilters>(close => <AuntiesDrawer initial={filters} close={close} />)
}

const salaries = salarySteps.map((min, place) => ({
  min,
  max: salarySteps[place + 1] ?? unlimited,
}))

const ages = [20, 25, 30, 35, 40, 45, 50, 55].map(min => ({ min, max: min === 55 ? 60 : min + 4 }))

function AuntiesDrawer({
  initial,
  close,
}: {
  initial: AuntieFilters
  close: Close<AuntieFilters>
}) {
  const [filters, setFilters] = useState(initial)

  function bind<K extends keyof AuntieFilters>(kind: K) {
    return {
      chosen: filters[kind],
      onChosen: (chosen: AuntieFilters[K]) => setFilters({ ...filters, [kind]: chosen }),
    }
  }

  async function pickSalary() {
    const salaries = await pickCustomSalary(filters.salaries?.[0])
    if (salaries) setFilters({ ...filters, salaries })
  }

  async function pickAge() {
    const ages = await pickCustomAge(filters.ages?.[0])
    if (ages) setFilters({ ...filters, ages })
  }

  return (
    <SideDrawer label="筛选阿姨">
      <div className="min-h-0 flex-1 divide-y divide-line overflow-y-auto overscroll-y-contain">
        <h2 className="py-3 text-center text-lg">筛选阿姨</h2>
        <Section
          title="岗位"
          hintText="全部岗位"
          choices={jobUtils.periodJobs}
          isMultiple
          {...bind('jobs')}
        />
        <Section title="住家" hintText="均可" choices={basicsUtils.liveins} {...bind('liveins')} />
        <Section title="性别" choices={Gender.values} {...bind('genders')} />
        <Section title="状态" choices={AuntieStatus.values} isMultiple {...bind('statuses')} />
        <Section title="生肖" choices={Animal.values} isMultiple {...bind('animals')} />
        <Section
          title="星座"
          choices={Constellation.values}
          isMultiple
          {...bind('constellations')}
        />
        <Section title="学历" choices={basicsUtils.educations} {...bind('educations')} />
        <Section title="民族" choices={basicsUtils.nationalities} {...bind('nationalities')} />
        <Section title="技能" choices={jobUtils.skills} isMultiple {...bind('skills')} />
        <Section
          title="工作经验"
          hintText="不限"
          choices={basicsUtils.experiences}
          {...bind('experiences')}
        />
        <Section
          title="薪资范围"
          hintText="不限"
          choices={salaries}
          formatter={SalaryRange.formatter}
          extraAction={<CheckedLabel onPressed={pickSalary}>自定义</CheckedLabel>}
          {...bind('salaries')}
        />
        <Section
          title="年龄范围"
          hintText="不限"
          choices={ages}
          formatter={AgeRange.formatter}
          extraAction={<CheckedLabel onPressed={pickAge}>自定义</CheckedLabel>}
          {...bind('ages')}
        />
      </div>
      <div className="flex gap-3 border-line border-t p-3">
        <DangerButton className="flex-1" onPressed={() => close()}>
          取消
        </DangerButton>
        <PrimaryButton className="flex-1" onPressed={() => close(filters)}>
          确定
        </PrimaryButton>
      </div>
    </SideDrawer>
  )
}

interface SectionProps<T> {
  title: string
  /** Stands for nothing chosen. */
  hintText?: string
  choices: Choices<T>
  formatter?: (choice: T) => string | undefined
  isMultiple?: boolean
  /** Stands behind the choices. */
  extraAction?: ReactNode
  chosen?: readonly T[]
  onChosen: (chosen: readonly T[]) => void
}

/** One kind of filter: says what is chosen, and opens to change it. */
function Section<T>({
  title,
  hintText = '全部',
  choices,
  formatter = choiceText,
  isMultiple,
  extraAction,
  chosen = [],
  onChosen,
}: SectionProps<T>) {
  const [isOpen, setIsOpen] = useState(false)
  const textOf = (choice: T) => formatter(choice) ?? ''
  return (
    <div>
      <button
        type="button"
        aria-expanded={isOpen}
        className="flex min-h-12 w-full items-center gap-2 px-3 active:bg-hint/10"
        onClick={() => setIsOpen(!isOpen)}
      >
        <span className="font-medium text-base">{title}</span>
        <span
          className={`min-w-0 flex-1 truncate text-right ${chosen.length ? 'text-danger' : 'text-hint'}`}
        >
          {chosen.map(textOf).join(',') || hintText}
        </span>
        <CaretDown
          className={`size-4 shrink-0 text-hint transition-transform ${isOpen ? 'rotate-180' : ''}`}
        />
      </button>
      {isOpen && (
        <div className="px-3 pb-3">
          <ChoicesView choices={choices}>
            {choices => (
              <CheckedLabelGridView
                label={title}
                items={choices}
                selectedItems={chosen}
                // A range of the user's own shows in the heading alone.
                extraItems={extraAction ? [] : undefined}
                itemFormatter={textOf}
                maxSelection={isMultiple ? undefined : 1}
                extraActions={extraAction}
                onSelectedItemsChanged={onChosen}
              />
            )}
          </ChoicesView>
        </div>
      )}
    </div>
  )
}
