import { useState } from 'react'
import { auntieApi } from '#/api/auntie-api'
import { push } from '#/common/navigator'
import { PagedList } from '#/common/paged-list'
import type { Auntie } from '#/models/auntie'
import { AuntieStatus } from '#/models/statuses'
import { AppBar } from '#/widgets/app-bar'
import { BannedAuntieListItem } from '#/widgets/aunties/auntie-list-item'
import { PagedListView } from '#/widgets/paged-list-view'
import { Screen } from '#/widgets/screen'

/** The aunties on the company's blacklist, and why they are there. */
export function AuntieBannedListRoute() {
  const [aunties] = useState(
    () =>
      new PagedList<Auntie>({
        load: ({ page, limit }) =>
          auntieApi.query({
            page,
            limit,
            sorttype: 'updatetime',
            auntiestatus: [AuntieStatus.banned.code],
          }),
        keyOf: ({ unicode }) => unicode,
      }),
  )
  return (
    <Screen header={<AppBar centerTitle title="阿姨黑名单" />}>
      <PagedListView list={aunties} gap={8}>
        {auntie => {
          const { unicode = '', name, avatar, avatarShow = avatar } = auntie
          return (
            <div className="overflow-clip rounded-xl bg-card p-2">
              <BannedAuntieListItem
                auntie={auntie}
                onAuntieTap={() => push('/aunties/resume', { unicode })}
                onTap={() => push('/aunties/banlogs', { unicode, name, avatar: avatarShow })}
              />
            </div>
          )
        }}
      </PagedListView>
    </Screen>
  )
}
