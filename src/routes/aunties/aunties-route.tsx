import { useState } from 'react'
import { webAddress } from '#/common/navigation/web-address'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { BottomBar } from '#/domains/shell/bottom-bar'
import { modules } from '#/domains/shell/modules'
import type { AuntieSummary } from '#/models/api/auntie/query-content'
import { ShareButton } from '#/widgets/controls/bar-buttons'
import { SearchField } from '#/widgets/controls/fields/search-field'
import { AppBar } from '#/widgets/frame/app-bar'
import { FloatingButton } from '#/widgets/frame/floating-button'
import { Screen } from '#/widgets/frame/screen'
import { TabBar } from '#/widgets/frame/tab-bar'
import { TabPages } from '#/widgets/frame/tab-pages'
import { shareUrl } from '#/widgets/share/common-share-route'
import { type AuntieList, auntieList } from './auntie-list'
import { AuntiesView } from './aunties-view'

/** Offers ways to show customers the company's aunties, on a page of its own. */
function shareAunties() {
  const { company, user } = profileNotifier
  return shareUrl({
    actions: ['session', 'timeline', 'qrcode', 'album', 'clipboard'],
    wxUrl: webAddress('/webapp/#/auntie/list', company?.code, user?.unicode),
    wxTitle: company?.name,
    wxDescription: '这里有很多阿姨供您挑选',
    wxUrlImage: company?.logoImage,
  })
}

const tabs: { title: string; count: keyof AuntieSummary; mineType?: number }[] = [
  { title: '全部', count: 'all' },
  { title: '我收藏的', count: 'favorite', mineType: 2 },
  { title: '我录入的', count: 'my', mineType: 1 },
]

/** The company's register of aunties. */
export function AuntiesRoute() {
  const [counts, setCounts] = useState<AuntieSummary>({})
  const [lists] = useState(() => tabs.map(({ mineType }) => auntieList(mineType, setCounts)))
  const [index, setIndex] = useState(0)
  const list = lists[index] as AuntieList

  /** The tabs share the search, but only the one in sight asks the service. */
  function showTab(index: number) {
    const { keyword } = list.query
    const next = lists[index] as AuntieList
    if (next.query.keyword !== keyword) void next.search({ ...next.query, keyword })
    setIndex(index)
  }

  return (
    <Screen
      header={
        <AppBar
          centerTitle={false}
          actions={<ShareButton onPressed={shareAunties} />}
          title={
            <SearchField
              hintText="请输入姓名或者手机号"
              onChanged={keyword => list.search({ ...list.query, keyword })}
              onSubmitted={keyword => list.refresh({ ...list.query, keyword })}
            />
          }
        />
      }
      footer={<BottomBar tab="/aunties" />}
    >
      <TabBar
        titles={tabs.map(({ title, count }) =>
          counts[count] ? `${title}(${counts[count]})` : title,
        )}
        index={index}
        onSelect={showTab}
      />
      <TabPages index={index} onSwipe={showTab}>
        {lists.map((list, place) => (
          <AuntiesView key={tabs[place]?.title} list={list} />
        ))}
      </TabPages>
      <FloatingButton onPressed={modules['/auntie/new'].open}>
        新录
        <br />
        阿姨
      </FloatingButton>
    </Screen>
  )
}
