import {
  ArticleDetailsRequestContent,
  ArticleDetailsResponseContent,
  ArticleListResponseContent,
} from '#/models/api/article/article-content'
import {
  CategoryPageRequestContent,
  TypeListResponseContent,
} from '#/models/api/common/category-content'
import { endpoint, NoContent } from './client/endpoint'

/** The articles that the staff pass on to customers. */
export const articleApi = {
  types: endpoint('article/typelist', NoContent, TypeListResponseContent),
  articles: endpoint('article/index', CategoryPageRequestContent, ArticleListResponseContent),
  articleDetails: endpoint(
    'article/detail',
    ArticleDetailsRequestContent,
    ArticleDetailsResponseContent,
  ),
}
