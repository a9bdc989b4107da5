/*
 * Serves the article categories, a paged list by category and single articles. List and detail
 * share listedArticle, which turns the stored picture path into an address; the list adds the
 * counts of views and shares, the detail sends the stored summary as content.
 */
import { articleOf, articles, articleTypes } from '../../data/promotion/articles'
import type { Endpoints, Session } from '../../endpoint'
import type { CategoryPage } from './category-page'
import { pageOf } from './category-page'

const listedArticle = (
  { unicode, title, picture, createtime }: ReturnType<typeof articles>[number],
  { file }: Session,
) => ({ unicode, title, thumburl: file(picture), createtime })

export const endpoints: Endpoints<Session> = {
  'article/typelist': () => ({ list: articleTypes }),

  'article/index': (request: CategoryPage, session) =>
    pageOf(articles(), request, article => ({
      ...listedArticle(article, session),
      views: article.views,
      sharetimes: article.sharetimes,
    })),

  'article/detail': ({ unicode }: { unicode: string }, session) => {
    const article = articleOf(unicode)
    return { ...listedArticle(article, session), content: article.summary }
  },
}
