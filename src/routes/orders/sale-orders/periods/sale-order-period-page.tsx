import { orderApi } from '#/api/order-api'
import { pushPage } from '#/common/navigation/navigator'
import { showToast } from '#/common/navigation/toast'
import type { Job } from '#/models/orders/job'
import { SaleOrderPeriodType } from '#/models/orders/sale-order-period-type'
import { halfHours, ServiceTimeTile } from '#/routes/orders/components/service-time'
import { WorkersField } from '#/routes/orders/crew/workers-field'
import type { SaleOrderDetails } from '#/routes/orders/sale-orders/sale-order-details'
import {
  loadSaleOrderPeriods,
  type SaleOrderPeriod,
} from '#/routes/orders/sale-orders/sale-order-period'
import { DangerButton } from '#/widgets/controls/buttons'
import { ChoiceTimeTile } from '#/widgets/form/choices/choice-date-tiles'
import { ChoiceSingleLabelTile } from '#/widgets/form/choices/choice-single-label-tile'
import { FormGroup } from '#/widgets/form/form-group'
import { FormScreen } from '#/widgets/form/form-screen'
import { IntInputTile } from '#/widgets/form/inputs/input-tile'
import { FlagTile } from '#/widgets/form/switch-tile'
import { type Form, useForm } from '#/widgets/form/use-form'
import { useLayer } from '#/widgets/frame/use-layer'
import { confirm } from '#/widgets/overlays/dialogs'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { DaysTile } from './days-picker'
import {
  checksFor,
  noStartTime,
  type PeriodValues,
  requestOf,
  valuesOf,
  wrongAheadOfDays,
} from './period-values'

interface PeriodProps {
  order: SaleOrderDetails
  /** What the rule books. */
  job: Job
  /** None for a new one. */
  period?: SaleOrderPeriod
}

/** Makes, changes or deletes a rule by which an order's appointments are booked. */
export function showSaleOrderPeriod(props: PeriodProps) {
  return pushPage(<SaleOrderPeriodPage {...props} />)
}

function SaleOrderPeriodPage({ order, job, period }: PeriodProps) {
  const { close } = useLayer()
  const orderId = order.id
  const form = useForm(
    valuesOf(period),
    period &&
      (async () => {
        const stored = (await loadSaleOrderPeriods(orderId)).find(({ id }) => id === period.id)
        return stored && valuesOf(stored)
      }),
  )
  const { rows } = form
  const unit = job.unit?.name.trim()

  function visit() {
    const { startTime } = form.read()
    if (!startTime) showToast(noStartTime)
    const { contactName, address } = order
    return startTime && { serviceTime: startTime, jobName: job.name, contactName, address }
  }

  async function remove(periodId: number) {
    if (!(await confirm('确认是否删除此自动预约?'))) return
    const call = orderApi.deleteSaleOrderPeriod({ orderId, periodId })
    await runWithOverlay('正在删除', call, { doneText: '删除成功', onDone: () => close() })
  }

  return (
    <FormScreen
      form={form}
      title={period ? '修改自动预约' : '新建自动预约'}
      besideButton={
        period && (
          <DangerButton size="large" onPressed={() => remove(period.id)}>
            删除
          </DangerButton>
        )
      }
      disabled={!form.isTouched}
      checks={checksFor(period)}
      savingText="正在保存"
      save={values =>
        orderApi.setSaleOrderPeriod({
          ...requestOf(values),
          orderId,
          periodId: period?.id,
          jobCode: job.code,
        })
      }
      savedText="保存成功"
    >
      <FormGroup title={`服务项目：${job.name ?? ''}${unit ? `(${unit})` : ''}`}>
        <RhythmRows form={form} />
      </FormGroup>
      <FormGroup>
        <IntInputTile label="服务次数" hintText="请输入服务次数" controller={rows.jobQuantity} />
        <ServiceTimeTile label="首次服务时间" hintText={noStartTime} controller={rows.startTime} />
        <IntInputTile
          label="提前几天派单通知"
          hintText="默认三天"
          mistake={wrongAheadOfDays}
          controller={rows.aheadOfDays}
        />
      </FormGroup>
      <FormGroup>
        <WorkersField controller={rows.crew} visit={visit} />
      </FormGroup>
    </FormScreen>
  )
}

function RhythmRows({ form: { rows, values } }: { form: Form<PeriodValues> }) {
  const { week, month } = SaleOrderPeriodType
  return (
    <>
      <ChoiceSingleLabelTile
        label="周期类型"
        choices={SaleOrderPeriodType.values}
        crossAxisCount={3}
        controller={rows.type}
      />
      <IntInputTile label="周期间隔" hintText="请输入周期间隔" controller={rows.interval} />
      <ChoiceTimeTile
        label="时间"
        hintText="请选择预约服务时间"
        minuteTicks={halfHours}
        valueFormatter={time => time.format('HH点mm分')}
        controller={rows.timeOfDay}
      />
      {values.type === week ? (
        <DaysTile mode="week" controller={rows.weekDays} />
      ) : (
        <FlagTile label="周末顺延" controller={rows.excludeWeekend} />
      )}
      {values.type === month && <DaysTile mode="month" controller={rows.monthDays} />}
    </>
  )
}
