import { posterApi } from '#/api/poster-api'
import { pushPage } from '#/common/navigation/navigator'
import { CategoryScreen } from '#/domains/promotion/category-screen'
import type { Poster } from '#/models/api/poster/poster-list-content'
import { AutoSizeText } from '#/widgets/controls/auto-size-text'
import { Card, CardTap } from '#/widgets/frame/card'
import { NetworkPicture } from '#/widgets/media/network-picture'
import { PosterDetailsRoute } from './designer/poster-details-route'

/** The backgrounds to make a poster on. */
export function PostersRoute() {
  return (
    <CategoryScreen<Poster>
      title="宣传海报"
      loadTypes={posterApi.types}
      loadPage={posterApi.posters}
      keyOf={({ id }) => id}
      pageSize={9}
      columns={3}
    >
      {({ name = '', thumbUrl, url }) => (
        <Card isFlush className="relative flex aspect-7/10 flex-col">
          <CardTap label={name} onPressed={() => pushPage(<PosterDetailsRoute address={url} />)} />
          <NetworkPicture
            address={thumbUrl}
            className="pointer-events-none w-full flex-1 [&>img]:object-top"
          />
          <span className="w-full p-1 text-center">
            <AutoSizeText>{name}</AutoSizeText>
          </span>
        </Card>
      )}
    </CategoryScreen>
  )
}
