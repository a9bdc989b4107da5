import { contractApi } from '#/api/contract-api'
import { type DateRange, dateRange } from '#/base/dates/date-range'
import { jobUtils } from '#/common/reference/job-utils'
import { PeriodTile, wholePeriod } from '#/domains/contracts/period-tile'
import type { AuntieScheduleListItem } from '#/models/api/contract/auntie-schedule-content'
import type { Auntie } from '#/models/aunties/auntie'
import type { Job } from '#/models/orders/job'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { ChoiceSingleTile } from '#/widgets/form/choices/choice-single-tile'
import { FormGroup } from '#/widgets/form/form-group'
import { FormScreen } from '#/widgets/form/form-screen'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import { TextTile } from '#/widgets/form/text-tile'
import { useForm } from '#/widgets/form/use-form'
import { useLayer } from '#/widgets/frame/use-layer'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'

interface ExtraScheduleValues {
  customerMobile: string
  customerName: string
  job: Job
  period: DateRange
}

interface ExtraScheduleFormProps {
  auntie: Auntie
  /** None for a new one. */
  schedule?: AuntieScheduleListItem
}

function valuesOf(schedule: AuntieScheduleListItem): Partial<ExtraScheduleValues> {
  const { customerName, jobCode, jobName, start, end } = schedule
  return {
    customerName,
    job: jobName ? { code: jobCode, name: jobName } : undefined,
    period: start && dateRange(start, end),
  }
}

const help =
  '什么是外部档期：\n如阿姨在外部的公司签单，您可以根据阿姨的时间创建一个档期，以标记该时间段不是空闲的。'

/** Marks a time in which an auntie is not free, although no contract of the agency says so. */
export function ExtraScheduleForm({ auntie, schedule }: ExtraScheduleFormProps) {
  const { close } = useLayer()
  const contractAuntieId = schedule?.contractAuntieId
  const form = useForm<ExtraScheduleValues>(
    schedule && valuesOf(schedule),
    schedule &&
      (async () => {
        const { list = [] } = await contractApi.auntieSchedules({ unicode: auntie.unicode })
        const stored = list.find(other => other.contractAuntieId === contractAuntieId)
        return stored && valuesOf(stored)
      }),
  )
  const verb = schedule ? '修改' : '添加'

  const save = ({ customerMobile, customerName, job, period }: Partial<ExtraScheduleValues>) =>
    contractApi.saveExtraSchedule({
      contractAuntieId,
      auntieUnicode: auntie.unicode,
      customerName,
      customerMobile: customerMobile || undefined,
      jobCode: job?.code,
      beginTime: period?.start,
      endTime: period?.end,
    })

  async function remove() {
    const call = contractApi.deleteExtraSchedule({ contractAuntieId })
    await runWithOverlay('删除档期...', call, { doneText: '档期删除成功', onDone: () => close() })
  }

  return (
    <FormScreen
      form={form}
      title={`${verb}外部档期`}
      buttonText={schedule ? '保存档期' : '保 存'}
      besideButton={
        schedule && (
          <PrimaryButton size="large" buttonType="outline" onPressed={remove}>
            删除档期
          </PrimaryButton>
        )
      }
      isEven
      checks={{ period: wholePeriod('请选择合同期限') }}
      savingText={`${verb}档期...`}
      save={save}
      savedText={`档期${verb}成功`}
    >
      <FormGroup>
        <StringInputTile
          label="客户手机"
          keyboardType="tel"
          hintText={schedule ? '留空则代表不修改' : '请输入客户手机'}
          controller={form.rows.customerMobile}
        />
        <StringInputTile
          label="客户姓名"
          hintText="请输入客户姓名"
          controller={form.rows.customerName}
        />
        <ChoiceSingleTile
          label="服务类型"
          hintText="请选择服务类型"
          pickerType="normal"
          choices={jobUtils.periodJobs}
          controller={form.rows.job}
        />
        <PeriodTile label="合同期限" controller={form.rows.period} />
      </FormGroup>
      <FormGroup note={help}>
        <TextTile label="阿姨" required hintText={auntie.name} />
      </FormGroup>
    </FormScreen>
  )
}
