import { jobApi } from '#/api/job-api'
import { useLoad } from '#/common/loading/use-load'
import type { Close, RouteProps } from '#/common/navigation/route-types'
import { basicsUtils } from '#/common/reference/basics-utils'
import { jobUtils } from '#/common/reference/job-utils'
import { type Media, RemoteMedia } from '#/common/uploads/media'
import type { Job } from '#/models/orders/job'
import { confirmed } from '#/models/route-result'
import { JobType } from '#/models/values/job-type'
import { ChoiceTile } from '#/widgets/form/choices/choice-tile'
import { FormGroup } from '#/widgets/form/form-group'
import { FormScreen, PendingFormScreen } from '#/widgets/form/form-screen'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import { TextArea } from '#/widgets/form/inputs/text-area'
import { useForm } from '#/widgets/form/use-form'
import { MediaThumb } from '#/widgets/media/media-thumb'
import { showJobIconSelector } from './job-icon-selector'
import { checksOf, type JobValues, jobOf, requestOf, valuesOf } from './job-values'
import { ServiceTypeTile } from './service-type-tile'
import { SuiteSection } from './suite-section'
import { TimesSection } from './times-section'

async function loadEditor(code: string | undefined) {
  const units = await basicsUtils.jobUnits()
  const parts = (await jobUtils.allTimesJobs()).filter(job => job.code !== code)
  const details = code ? await jobApi.details({ code }) : undefined
  const stored = details ? valuesOf(details, units) : { status: true }
  return { units, parts, stored }
}

/** Enters a job into the catalogue, or changes one. */
export function CreateServiceProjectPage({
  args,
  close,
}: RouteProps<'/orders/jobs/new'> | RouteProps<'/orders/jobs/edit'>) {
  const code = args?.code
  const loaded = useLoad({ load: loadEditor, query: code })
  const title = code ? '编辑服务项目' : '新建服务项目'
  if (!loaded.data) return <PendingFormScreen title={title} loaded={loaded} />
  return <JobForm {...loaded.data} title={title} code={code} close={close} />
}

interface JobFormProps extends Awaited<ReturnType<typeof loadEditor>> {
  title: string
  code?: string
  close: Close<Job>
}

function JobForm({ title, code, units, parts, stored, close }: JobFormProps) {
  const form = useForm<JobValues>(
    stored,
    code ? () => jobApi.details({ code }).then(job => valuesOf(job, units)) : undefined,
  )
  const { rows, values } = form

  return (
    <FormScreen
      form={form}
      title={title}
      buttonText="确 定"
      disabled={!form.isTouched}
      checks={checksOf(values, stored)}
      savingText="正在保存"
      save={values =>
        code ? jobApi.updateJob({ ...requestOf(values), code }) : jobApi.newJob(requestOf(values))
      }
      savedText="保存成功"
      onSaved={(answer, saved) => {
        const iconThumbUrl = saved.icon instanceof RemoteMedia ? saved.icon.thumbPath : undefined
        close({ ...jobOf(saved), code: answer.code ?? code, iconThumbUrl })
      }}
    >
      <FormGroup>
        <ServiceTypeTile controller={rows.type} />
        <StringInputTile label="项目名称" hintText="请输入项目名称" controller={rows.name} />
        <ChoiceTile<Media>
          label="项目图标"
          hintText="请选择项目图标"
          controller={rows.icon}
          valueFormatter={icon => (
            <span className="relative -my-1 size-10 rounded-full">
              <MediaThumb media={icon} fallback="?" />
            </span>
          )}
          onShowPicker={icon => showJobIconSelector(icon?.remotePath).then(confirmed)}
        />
      </FormGroup>
      {values.type === JobType.times && <TimesSection form={form} units={units} />}
      {values.type === JobType.suite && <SuiteSection form={form} parts={parts} />}
      <FormGroup title="项目描述" note={<JobNote />}>
        <TextArea hintText="请输入对该类服务项目的描述" controller={rows.remark} />
      </FormGroup>
    </FormScreen>
  )
}

function JobNote() {
  return (
    <>
      {'注：\n'}
      {'1. 套餐服务是指一次购买多次服务，然后分次消耗；\n'}
      {
        '2. 单次服务是指提供一次性的可标准价格的服务项目，例如日常保洁，加点维修，油烟机清洗，地板打蜡等。可测量计算最终价格；\n'
      }
      3. 服务时长是指<b className="text-danger">单次服务</b>
      {
        '的小时数，如非固定服务时长可以预估平均时长，用于系统排班计算等其他用途。例如做大清洁时长4小时，小清洁2小时；\n'
      }
      4. 家政长单是指提供中介类型的服务项目，例如月嫂、保姆、育儿嫂等类型的非标准化的服务项目。
    </>
  )
}
