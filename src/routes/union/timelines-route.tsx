import { unionApi } from '#/api/union-api'
import { format } from '#/base/dates/dates'
import { withAside } from '#/base/texts'
import { type Loaded, useLoad } from '#/common/loading/use-load'
import { pushPage } from '#/common/navigation/navigator'
import type { RouteProps } from '#/common/navigation/route-types'
import type { TimelineItem } from '#/models/api/union/timeline-content'
import type { Union } from '#/models/api/union/union-content'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { AppBar } from '#/widgets/frame/app-bar'
import { Card } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { CardList } from '#/widgets/lists/card-list'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { PhotoGrid } from '#/widgets/media/photo-grid'
import Users from '~icons/ph/users-three-fill'
import { MembersRoute } from './members-route'

/** What the members of one alliance have told each other about aunties. */
export function TimelinesRoute({ union }: { union: Union }) {
  const { id, name = '联盟圈', membersCount } = union
  const timelines = useLoad({ load: unionApi.queryUnionTimelines, query: { id } })
  const members = (
    <PrimaryButton
      size="small"
      className="mx-3 gap-0.5 text-base"
      onPressed={() => pushPage(<MembersRoute union={union} />)}
    >
      <Users className="size-5" />
      <span className="sr-only">成员列表</span>
      {membersCount}
    </PrimaryButton>
  )
  return (
    <Screen header={<AppBar centerTitle title={name} actions={members} />}>
      <Timelines loaded={timelines} showAuntie />
    </Screen>
  )
}

export function AuntieTimelinesRoute({ args: auntie }: RouteProps<'/union/auntie'>) {
  const timelines = useLoad({ load: unionApi.queryAuntieTimelines, query: auntie })
  return (
    <Screen header={<AppBar centerTitle title={auntie.name} />}>
      <Timelines loaded={timelines} />
    </Screen>
  )
}

interface TimelinesProps {
  loaded: Loaded<{ list: TimelineItem[] }>
  /** Names the auntie, in a list that is about more than one. */
  showAuntie?: boolean
}

function Timelines({ loaded, showAuntie }: TimelinesProps) {
  return (
    <ReloadableView loaded={loaded}>
      {({ list }) => (
        <CardList rows={list}>
          {item => <TimelineCard item={item} showAuntie={showAuntie} />}
        </CardList>
      )}
    </ReloadableView>
  )
}

function TimelineCard({ item, showAuntie }: { item: TimelineItem; showAuntie?: boolean }) {
  const { auntieName = '--', auntieCardId, comment, images, shortName, createTime } = item
  return (
    <Card isFlush className="divide-y divide-line px-3">
      {showAuntie && (
        <h2 className="py-3 font-medium">{withAside(auntieName, auntieCardId?.trim())}</h2>
      )}
      <div className="flex flex-col gap-2 py-3">
        <p className="whitespace-pre-line">{comment}</p>
        {images.length > 0 && <PhotoGrid photos={images} />}
      </div>
      <p className="py-3 text-hint">
        {shortName} <span className="whitespace-nowrap">{format(createTime)}</span>
      </p>
    </Card>
  )
}
