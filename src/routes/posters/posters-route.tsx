import { posterApi } from '#/api/poster-api'
import { pushPage } from '#/common/navigation/navigator'
import { CategoryScreen } from '#/domains/promotion/category-screen'
import type { Poster } from '#/models/api/poster/poster-list-content'
import { AutoSizeText } from '#/widgets/controls/auto-size-text'
import { Card } from '#/widgets/frame/card'
import { NetworkPicture } from '#/widgets/media/network-picture'
import Picture from '~icons/ph/image'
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
      {({ postername = '', thumburl, url }) => (
        <Card
          isFlush
          className="flex flex-col"
          onPressed={() => pushPage(<PosterDetailsRoute address={url} />)}
        >
          <NetworkPicture
            address={thumburl}
            className="aspect-7/10 w-full"
            fallback={<Picture className="size-4" />}
          />
          <span className="w-full p-1.5 text-center">
            <AutoSizeText>{postername}</AutoSizeText>
          </span>
        </Card>
      )}
    </CategoryScreen>
  )
}
