import { auntieApi } from '#/api/auntie-api'
import { type DateRange, pastYear } from '#/base/dates/date-range'
import { today } from '#/base/dates/dates'
import { jobUtils } from '#/common/reference/job-utils'
import { type BaseExperience, experienceText } from '#/models/aunties/experience'
import type { Job } from '#/models/orders/job'
import { EntryList, type EntryPageProps } from '#/routes/aunties/editor/entries/entry-list'
import { EntryScreen } from '#/routes/aunties/editor/entries/entry-screen'
import { ChoiceDateRangeTile } from '#/widgets/form/choices/choice-date-range-tile'
import { ChoiceSingleTile } from '#/widgets/form/choices/choice-single-tile'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import { useForm } from '#/widgets/form/use-form'

const apis = { 工作: auntieApi.workExperience, 培训: auntieApi.trainExperience }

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
      text={experienceText}
      page={props => <ExperienceEditor {...owner} {...props} />}
    />
  )
}

const earliest = new Date(1949, 9, 1)

function ExperienceEditor({
  unicode,
  name,
  entry,
  onSaved,
  onDeleted,
}: Owner & EntryPageProps<BaseExperience>) {
  const api = apis[name]
  const id = entry?.id
  const form = useForm<{ period: DateRange; job: Job; comment: string }>({
    period: entry?.start && { start: entry.start, end: entry.end },
    job: entry?.job,
    comment: entry?.comment,
  })

  async function save() {
    const { period: { start, end } = {}, job, comment } = form.read()
    const content = { unicode, id, starttime: start, endtime: end, employ: job?.code, comment }
    onSaved({ id: await api.save(content), start, end, job, comment })
  }

  return (
    <EntryScreen
      name={`${name}经历`}
      save={save}
      remove={id === undefined ? undefined : () => api.delete(unicode, id).then(onDeleted)}
    >
      <ChoiceDateRangeTile
        label="起止时间"
        pickMode="ym"
        minDate={earliest}
        maxDate={today()}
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
