import { auntieApi } from '#/api/auntie-api'
import { usePagedList } from '#/common/loading/use-paged-list'
import { push } from '#/common/navigation/navigator'
import { BannedAuntieListItem } from '#/domains/aunties/auntie-list-item'
import { MainBar } from '#/domains/shell/main-bar'
import { AuntieStatus } from '#/models/values/statuses'
import { Card } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { PagedListView } from '#/widgets/lists/paged-list-view'

/** The aunties on the company's blacklist, and why they are there. */
export function AuntieBannedListRoute() {
  const aunties = usePagedList({
    load: ({ page, limit }) =>
      auntieApi.query({
        page,
        limit,
        sortType: 'updatetime',
        statuses: [AuntieStatus.banned.code],
      }),
    keyOf: ({ unicode }) => unicode,
    on: ['aunties'],
  })
  return (
    <Screen header={<MainBar centerTitle title="阿姨黑名单" />}>
      <PagedListView list={aunties} gap={8}>
        {auntie => {
          const { unicode, name, avatar, avatarShow = avatar } = auntie
          return (
            <Card>
              <BannedAuntieListItem
                auntie={auntie}
                onAuntiePressed={() => push('/aunties/resume', { unicode })}
                onPressed={() =>
                  push('/evaluations/banlogs', { unicode, name, avatar: avatarShow })
                }
              />
            </Card>
          )
        }}
      </PagedListView>
    </Screen>
  )
}
