import { orderApi } from '#/api/order-api'
import { useLoad } from '#/common/loading/use-load'
import type { RouteProps } from '#/common/navigation/route-types'
import type { Address } from '#/models/customers/customer-address'
import { type Crew, workerEntriesOf } from '#/models/orders/crew'
import { JobType } from '#/models/values/job-type'
import { showAddressPicker } from '#/routes/orders/addresses/address-picker'
import { NoteGroup, serviceRemindNote } from '#/routes/orders/components/note-page'
import { ServiceTimeTile } from '#/routes/orders/components/service-time'
import { WorkersField } from '#/routes/orders/crew/workers-field'
import { loadPurchase, type SaleOrderDetails } from '#/routes/orders/sale-orders/sale-order-details'
import { FormGroup } from '#/widgets/form/form-group'
import { FormScreen, PendingFormScreen } from '#/widgets/form/form-screen'
import { DoubleInputTile } from '#/widgets/form/inputs/input-tile'
import { checkForm } from '#/widgets/form/save-form'
import { TextTile } from '#/widgets/form/text-tile'
import { useForm } from '#/widgets/form/use-form'
import MapPin from '~icons/ph/map-pin-fill'
import { checkPlace, firstPlaceOf, placeRequest, placeView } from './booking-place'
import { type Part, PartTile } from './part-tile'

interface Booking {
  /** Its contact travels with it. */
  place: Address
  job: Part
  quantity: number
  serviceTime: Date
  crew: Crew
  serviceRemind: string
}

const title = '新建预约'

async function loadBooking(saleOrderId: string) {
  const order = await loadPurchase(saleOrderId)
  return { order, place: await firstPlaceOf(order) }
}

/** Books one visit out of what a sale order has bought. */
export function CreateWorkOrderPage({ args }: RouteProps<'/orders/appointments/new'>) {
  const loaded = useLoad({ load: loadBooking, query: args.saleOrderId })
  if (!loaded.data) return <PendingFormScreen title={title} loaded={loaded} />
  return <BookingForm {...loaded.data} />
}

interface BookingFormProps {
  order: SaleOrderDetails
  place?: Address
}

function BookingForm({ order, place }: BookingFormProps) {
  const onlyJob = onlyJobOf(order)
  const { serviceTime, serviceRemind } = order
  const form = useForm<Booking>({ place, job: onlyJob, quantity: 1, serviceTime, serviceRemind })
  const { rows, values } = form

  async function pickPlace() {
    const place = await showAddressPicker(order.customerUnicode ?? '')
    if (place) form.set({ place })
  }

  function visit() {
    const { place, serviceTime } = form.read()
    const isComplete = checkForm(form, { place: '请选择服务地址', serviceTime: '请选择服务时间' })
    if (!isComplete || !place || !serviceTime) return undefined
    const { contactName, address } = place
    return { serviceTime, jobName: order.job.name, contactName, address }
  }

  return (
    <FormScreen
      form={form}
      title={title}
      buttonText="确 定"
      disabled={!form.isTouched}
      checks={{
        place: checkPlace,
        job: '请选择服务项目',
        quantity: (quantity = 0) => quantity <= 0 && '请输入正确的购买数量',
        serviceTime: '请选择服务时间',
      }}
      savingText="正在保存"
      save={({ place, job, quantity, serviceTime, serviceRemind, crew }) =>
        orderApi.createWorkOrder({
          ...placeRequest(place),
          saleOrderId: order.id,
          jobCode: job.code,
          quantity,
          serviceTime,
          serviceRemind,
          workers: workerEntriesOf(crew),
        })
      }
      savedText="预约成功"
    >
      <FormGroup>
        <TextTile
          prefix={<MapPin className="size-5 text-accent" />}
          hintText={<span className="text-hint">请选择服务地址</span>}
          textAlign="start"
          controller={rows.place}
          valueFormatter={placeView}
          onBodyPressed={pickPlace}
        />
      </FormGroup>
      <FormGroup>
        {onlyJob ? (
          <TextTile label="服务项目" controller={rows.job} />
        ) : (
          <PartTile orderId={order.id} controller={rows.job} />
        )}
        <DoubleInputTile
          label="数量"
          hintText="请输入购买数量"
          controller={rows.quantity}
          suffixIcon={!onlyJob && <span className="text-accent">{values.job?.unit?.name}</span>}
        />
      </FormGroup>
      <FormGroup>
        <ServiceTimeTile label="服务时间" hintText="请选择服务时间" controller={rows.serviceTime} />
        <WorkersField controller={rows.crew} visit={visit} />
      </FormGroup>
      <NoteGroup {...serviceRemindNote} controller={rows.serviceRemind} />
    </FormScreen>
  )
}

/** Where there is nothing to choose. */
function onlyJobOf({ jobType, job, jobs }: SaleOrderDetails) {
  if (jobType === JobType.times) return job
  return jobType === JobType.suite && jobs.length === 1 ? jobs[0]?.job : undefined
}
