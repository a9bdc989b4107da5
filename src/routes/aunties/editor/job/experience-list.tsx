import { auntieApi } from '#/api/auntie-api'
import { type DateRange, pastYear } from '#/base/dates/date-range'
import { useToday } from '#/common/clock/use-clock'
import { jobUtils } from '#/common/reference/job-utils'
import { type BaseExperience, experienceText, toExperience } from '#/models/aunties/experience'
import type { Job } from '#/models/orders/job'
import { EntryList } from '#/routes/aunties/editor/entries/entry-list'
import { EntryScreen } from '#/routes/aunties/editor/entries/entry-screen'
import { ChoiceDateRangeTile } from '#/widgets/form/choices/choice-date-range-tile'
import { ChoiceSingleTile } from '#/widgets/form/choices/choice-single-tile'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import { useForm } from '#/widgets/form/use-form'
import type { EntryPageProps } from '#/widgets/lists/use-entries'

const apis = {
  工作: { ...auntieApi.workExperience, load: auntieApi.workExperiences },
  培训: { ...auntieApi.trainExperience, load: auntieApi.trainExperiences },
}

interface Owner {
  unicode: string
  name: keyof typeof apis
}

/** Where she has worked, or what she has been trained in. */
export function ExperienceList({ first, ...owner }: Owner & { first: BaseExperience[] }) {
  return (
    <EntryList
      label={`${owner.name}经历`}
      first={first}
      load={() => loadExperiences(owner)}
      text={experienceText}
      page={props => <ExperienceEditor {...owner} {...props} />}
    />
  )
}

/** Also what the form of one of them starts with. */
export async function loadExperiences({ unicode, name }: Owner): Promise<BaseExperience[]> {
  const jobs = await jobUtils.allJobs()
  const { list = [] } = await apis[name].load({ unicode })
  return list.map(item => toExperience(item, jobs))
}

interface ExperienceValues {
  period: DateRange
  job: Job
  comment: string
}

function valuesOf(experience: BaseExperience | undefined): Partial<ExperienceValues> | undefined {
  if (!experience) return undefined
  const { start, end, job, comment } = experience
  return { period: start && { start, end }, job, comment }
}

const earliest = new Date(1949, 9, 1)

function ExperienceEditor({
  unicode,
  name,
  entry,
  loadEntry,
  onSaved,
  onDeleted,
}: Owner & EntryPageProps<BaseExperience>) {
  const api = apis[name]
  const id = entry?.id
  const today = useToday()
  const form = useForm<ExperienceValues>(
    valuesOf(entry),
    loadEntry && (() => loadEntry().then(valuesOf)),
  )

  async function save({ period: { start, end } = {}, job, comment }: Partial<ExperienceValues>) {
    const content = { unicode, id, start, end, jobCode: job?.code, comment }
    return { id: await api.save(content), start, end, job, comment }
  }

  return (
    <EntryScreen
      form={form}
      name={`${name}经历`}
      save={save}
      onSaved={onSaved}
      remove={id === undefined ? undefined : () => api.delete(unicode, id).then(onDeleted)}
    >
      <ChoiceDateRangeTile
        label="起止时间"
        pickMode="ym"
        minDate={earliest}
        maxDate={today}
        onGetDefaultValue={pastYear}
        controller={form.rows.period}
      />
      <ChoiceSingleTile
        label={`${name}类型`}
        hintText={`请选择${name}类型`}
        pickerType="normal"
        choices={jobUtils.periodJobs}
        controller={form.rows.job}
      />
      <StringInputTile
        label={`${name}经历`}
        hintText={`请输入${name}经历`}
        keyboardType="multiline"
        controller={form.rows.comment}
      />
    </EntryScreen>
  )
}
