import { Fragment, useRef, useState } from 'react'
import { changes } from '#/api/client/changes'
import { orderApi } from '#/api/order-api'
import { useLoad } from '#/common/loading/use-load'
import { pushPage } from '#/common/navigation/navigator'
import type { Close } from '#/common/navigation/route-types'
import { showToast } from '#/common/navigation/toast'
import { staffUtils } from '#/common/reference/staff-utils'
import { storeUtils } from '#/common/reference/store-utils'
import { workingStore } from '#/common/session/profile-change-notifier'
import type { StoreReference } from '#/models/company/profile'
import type { Staff } from '#/models/company/staff'
import { type Crew, isLeader, type Visit, withoutWorker } from '#/models/orders/crew'
import { type WorkerSchedule, workerSchedules } from '#/models/orders/work-schedule'
import { hasChoice, withChosen } from '#/models/values/choice'
import { StaffStatus } from '#/models/values/statuses'
import { SearchBar } from '#/widgets/controls/fields/search-bar'
import { AppBar } from '#/widgets/frame/app-bar'
import { BottomButton } from '#/widgets/frame/bottom-button'
import { Card, CardStack } from '#/widgets/frame/card'
import { EmptyView } from '#/widgets/frame/load-view'
import { Screen } from '#/widgets/frame/screen'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { VirtualRows } from '#/widgets/lists/virtual-rows'
import { DropDownMenu } from '#/widgets/overlays/drop-down-menu'
import { ServicePersonalItem } from './service-personal-item'
import { passes, StaffType, typeOfAll } from './staff-filter'
import { showWorkersFee } from './workers-fee'

interface WorkersPickerProps {
  visit: Visit
  /** Who is picked at the start. */
  crew: Crew
  /** Is handed on to the page of the commissions. */
  save?: (crew: Crew) => Promise<boolean>
}

/** Asks who goes to a visit, and then for their commissions. Gives nothing after going back. */
export function showWorkersPicker(props: WorkersPickerProps) {
  return pushPage<Crew>(close => <WorkersPicker {...props} close={close} />)
}

async function loadCandidates({ visit, crew }: WorkersPickerProps) {
  const stores = await storeUtils.accessStores()
  const available = (await staffUtils.all()).filter(
    ({ status, storeId }) =>
      status === StaffStatus.enabled && stores.some(({ id }) => id === storeId),
  )
  const { list } = await orderApi.workSchedules({ date: visit.serviceTime })
  // Whoever is sent now must be there to be taken off.
  return { stores, schedules: workerSchedules(withChosen(available, crew.workers), list) }
}

function WorkersPicker(props: WorkersPickerProps & { close: Close<Crew> }) {
  const { visit, crew: first, save, close } = props
  const candidates = useLoad({
    load: () => loadCandidates({ visit, crew: first }),
    on: ['orders'],
  })
  const [crew, setCrew] = useState(first)
  const [type, setType] = useState(typeOfAll(first.workers))
  const [store, setStore] = useState(workingStore)
  const [keyword, setKeyword] = useState('')
  // Rows keep their places under the finger: who is picked moves up with the next filter.
  const [onTop, setOnTop] = useState(first.workers)
  const typed = useRef('')

  const stores = candidates.data?.stores ?? (store ? [store] : [])
  const schedules = candidates.data?.schedules ?? []
  const isOnTop = ({ staff }: WorkerSchedule) => hasChoice(onTop, staff)
  const filter = { type, storeId: store?.id, keyword }
  const sent = schedules.filter(isOnTop)
  const others = schedules.filter(row => !isOnTop(row) && passes(row.staff, filter))

  function narrowDown() {
    setKeyword(typed.current)
    setOnTop(crew.workers)
  }

  /** The rows follow a filter at once, and their bookings are asked for anew. */
  function refresh() {
    narrowDown()
    void candidates.reload()
  }

  function pick(staff: Staff, isPicked: boolean) {
    setCrew(isPicked ? { ...crew, workers: [...crew.workers, staff] } : withoutWorker(crew, staff))
  }

  function setLeader(leader: Staff | undefined) {
    if (crew.workers.length < 2) showToast('请至少选择两个服务人员，再设置队长')
    else setCrew({ ...crew, leader })
  }

  function pull() {
    narrowDown()
    changes.announce('organisation')
  }

  async function next() {
    if (!crew.workers.length) return showToast('请选择服务人员')
    const onTyped = (workerFees: Crew['workerFees']) => setCrew({ ...crew, workerFees })
    const withFees = await showWorkersFee({ visit, crew, onTyped, save })
    if (withFees) close(withFees)
  }

  const row = ({ staff, items }: WorkerSchedule) => (
    <ServicePersonalItem
      key={staff.unicode}
      staff={staff}
      items={items}
      isPicked={hasChoice(crew.workers, staff)}
      isLeader={isLeader(crew, staff)}
      onPick={isPicked => pick(staff, isPicked)}
      onLead={leads => setLeader(leads ? staff : undefined)}
    />
  )

  return (
    <Screen
      header={<AppBar centerTitle title="选择服务人员" />}
      footer={<BottomButton onPressed={next}>下一步</BottomButton>}
    >
      <SearchBar
        hintText="请输入姓名/手机号"
        onChanged={text => {
          typed.current = text
        }}
        onSubmitted={refresh}
      />
      <div className="flex shrink-0 divide-x divide-line border-line border-b bg-card">
        <DropDownMenu
          title="服务人员类型"
          items={StaffType.values}
          selectedItems={[type]}
          onItemPicked={type => {
            setType(type)
            refresh()
          }}
        />
        <DropDownMenu<StoreReference | undefined>
          title="门店"
          items={[undefined, ...stores]}
          selectedItems={[store]}
          itemFormatter={store => (store ? (store.name ?? '') : '所有可用门店')}
          onItemPicked={store => {
            setStore(store)
            refresh()
          }}
        />
      </div>
      <ReloadableView loaded={candidates} onPulled={pull}>
        {() =>
          sent.length || others.length ? (
            <CardStack>
              <Card isFlush className="divide-y divide-line">
                {sent.map(row)}
                {/* Rows that go on from another search would scroll away from what was found. */}
                <Fragment key={keyword}>
                  {keyword && (
                    <p ref={showInMiddle} className="px-3 py-2 text-hint">
                      {others.length ? '搜索结果' : '没有找到其他服务人员'}
                    </p>
                  )}
                  <VirtualRows rows={others} keyAt={place => others[place]?.staff.unicode ?? place}>
                    {schedule => <div className="border-line border-b">{row(schedule)}</div>}
                  </VirtualRows>
                </Fragment>
              </Card>
            </CardStack>
          ) : (
            <EmptyView />
          )
        }
      </ReloadableView>
    </Screen>
  )
}

/** What was found would be out of sight below a long day, or in a list that was scrolled. */
function showInMiddle(heading: HTMLElement | null) {
  heading?.scrollIntoView({ block: 'center' })
}
