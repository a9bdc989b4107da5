import { useState } from 'react'
import { profileNotifier } from '#/common/profile-change-notifier'
import { webAddress } from '#/common/web-address'
import type { AuntieSummary } from '#/models/api/auntie/query-content'
import { AppBar } from '#/widgets/app-bar'
import { BottomBar } from '#/widgets/bottom-bar'
import { IconButton } from '#/widgets/icon-button'
import { modules } from '#/widgets/modules'
import { Screen } from '#/widgets/screen'
import { SearchField } from '#/widgets/search-field'
import { shareUrl } from '#/widgets/share/common-share-route'
import ShareNetwork from '~icons/ph/share-network'
import { auntieList } from './auntie-list'
import { AuntiesView } from './aunties-view'

/** Offers ways to show customers the company's aunties, on a page of its own. */
function shareAunties() {
  const { company, user } = profileNotifier
  return shareUrl({
    actions: ['session', 'timeline', 'qrcode', 'album', 'clipboard'],
    wxUrl: webAddress('/webapp/#/auntie/list', company?.code, user?.unicode),
    wxTitle: company?.name,
    wxDescription: '这里有很多阿姨供您挑选',
    wxUrlImage: company?.logoimg,
  })
}

/** The company's register of aunties. */
export function AuntiesRoute() {
  const [counts, setCounts] = useState<AuntieSummary>({})
  const [list] = useState(() => auntieList(undefined, setCounts))

  return (
    <Screen
      header={
        <AppBar
          plain
          centerTitle={false}
          actions={
            <IconButton label="分享" onPressed={shareAunties}>
              <ShareNetwork className="size-6" />
            </IconButton>
          }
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
      <AuntiesView list={list} />
      <button
        type="button"
        className="absolute right-4 bottom-20 size-14 rounded-full bg-accent text-on-accent text-sm leading-tight shadow-lg active:brightness-90"
        onClick={modules['/auntie/new'].open}
      >
        新录
        <br />
        阿姨
      </button>
    </Screen>
  )
}
