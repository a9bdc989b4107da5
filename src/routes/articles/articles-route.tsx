import { articleApi } from '#/api/article-api'
import { useClock } from '#/common/clock/use-clock'
import { pushPage } from '#/common/navigation/navigator'
import { CategoryScreen } from '#/domains/promotion/category-screen'
import type { Article } from '#/models/api/article/article-content'
import { TimeText } from '#/widgets/controls/time-text'
import { Card, CardTap } from '#/widgets/frame/card'
import { NetworkPicture } from '#/widgets/media/network-picture'
import Eye from '~icons/ph/eye'
import Share from '~icons/ph/share-network'
import { ArticleDetailsRoute } from './article-details-route'

/** Articles to pass on to customers. */
export function ArticlesRoute() {
  return (
    <CategoryScreen<Article>
      title="宣传文章"
      loadTypes={articleApi.types}
      loadPage={articleApi.articles}
      keyOf={({ unicode }) => unicode}
    >
      {article => <ArticleItem article={article} />}
    </CategoryScreen>
  )
}

function ArticleItem({ article }: { article: Article }) {
  const { unicode, title, thumbUrl, views, shareTimes, createTime } = article
  const added = useClock(() => addedCount(createTime))
  return (
    <Card className="relative flex gap-2">
      <CardTap
        label={title}
        onPressed={() => pushPage(<ArticleDetailsRoute unicode={unicode} />)}
      />
      <span className="flex min-w-0 flex-1 flex-col justify-between gap-1">
        <span className="line-clamp-2 font-medium text-base">{title}</span>
        <span className="flex flex-wrap justify-between gap-x-2 text-hint text-xs">
          <span>
            <TimeText time={createTime} />
          </span>
          <span className="flex items-center gap-0.5 whitespace-nowrap">
            <Eye className="size-3" />
            <span className="sr-only">阅读</span>
            {views + added}
            <Share className="ml-1.5 size-3" />
            <span className="sr-only">分享</span>
            {shareTimes + added}
          </span>
        </span>
      </span>
      <NetworkPicture address={thumbUrl} className="pointer-events-none h-22.5 w-30 rounded-md" />
    </Card>
  )
}

const day = 24 * 60 * 60 * 1000

/** Both counts are shown with 15 more for each whole day of an article's age. */
function addedCount(createTime: Date | undefined) {
  return createTime ? 15 * Math.trunc((Date.now() - createTime.getTime()) / day) : 0
}
