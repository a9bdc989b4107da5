import { useEffect, useRef, useState } from 'react'
import { changes } from '#/api/client/changes'
import { companyApi } from '#/api/company-api'
import { useLoad } from '#/common/loading/use-load'
import { push } from '#/common/navigation/navigator'
import { showWeChatBindingDialog } from '#/domains/company/wechat-binding-dialog'
import { MainBar } from '#/domains/shell/main-bar'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { SearchBar } from '#/widgets/controls/fields/search-bar'
import { FloatingButton } from '#/widgets/frame/floating-button'
import { NoticeStrip } from '#/widgets/frame/notice-strip'
import { Screen } from '#/widgets/frame/screen'
import { TabBar } from '#/widgets/frame/tab-bar'
import { TabPages } from '#/widgets/frame/tab-pages'
import { CardList } from '#/widgets/lists/card-list'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import QrCode from '~icons/ph/qr-code'
import { StaffCard } from './staff-card'

/** The people of the company: those in the office, and those who serve its customers. */
export function StaffSettingsRoute() {
  const [index, setIndex] = useState(0)
  const [generals, setGenerals] = useState(0)
  const [workers, setWorkers] = useState(0)
  const isWorker = index === 1
  return (
    <Screen header={<MainBar centerTitle title="员工设置" />}>
      <TabBar
        titles={[counted('全职员工', generals), counted('服务人员', workers)]}
        index={index}
        onSelect={setIndex}
      />
      <TabPages index={index} onSwipe={setIndex}>
        <StaffPage isWorker={false} onCounted={setGenerals} />
        <StaffPage isWorker onCounted={setWorkers} />
      </TabPages>
      <FloatingButton onPressed={() => push('/settings/staff/new', { isWorker })}>
        添加
        <br />
        {isWorker ? '服务员' : '员工'}
      </FloatingButton>
    </Screen>
  )
}

const counted = (title: string, count: number) => (count ? `${title}(${count})` : title)

interface StaffPageProps {
  isWorker: boolean
  onCounted: (count: number) => void
}

function StaffPage({ isWorker, onCounted }: StaffPageProps) {
  // Every load takes what stands in the field; a search also drops the rows of the one before.
  const keywords = useRef('')
  const [searches, setSearches] = useState(0)
  const people = useLoad({
    async load() {
      const request = { keywords: keywords.current, isWorker }
      return (await companyApi.queryStaff(request)).list ?? []
    },
    query: searches,
    on: ['staff', 'stores'],
  })

  const count = people.data?.length
  useEffect(() => {
    if (count !== undefined) onCounted(count)
  }, [count, onCounted])

  function search(text: string) {
    keywords.current = text
    setSearches(searches + 1)
  }

  return (
    <>
      <NoticeStrip>
        {isWorker
          ? '服务人员是指在客户家提供服务的人，比如保洁家政员或者产后服务的技师。'
          : '员工是指在全职工作的谈单老师，店长，培训老师等公司员工，不面对顾客提供服务。'}
      </NoticeStrip>
      <SearchBar
        hintText={isWorker ? '请输入服务人员姓名或手机号' : '请输入员工姓名或手机号'}
        onChanged={text => {
          keywords.current = text
        }}
        onSubmitted={search}
      >
        {isWorker && (
          <PrimaryButton buttonType="outline" size="small" onPressed={showWeChatBindingDialog}>
            <QrCode className="mr-1.5 size-4.5" />
            派单通知二维码(微信扫码绑定)
          </PrimaryButton>
        )}
      </SearchBar>
      <ReloadableView loaded={people} onPulled={() => changes.announce('organisation')}>
        {people => (
          <>
            <CardList rows={people} keyOf={({ unicode }) => unicode}>
              {staff => <StaffCard staff={staff} isWorker={isWorker} />}
            </CardList>
            {/* Clears the last one of the floating button. */}
            {people.length > 0 && <div className="h-16 shrink-0" />}
          </>
        )}
      </ReloadableView>
    </>
  )
}
