import {
  ArticleDetailsRequestContent,
  ArticleDetailsResponseContent,
  ArticleListResponseContent,
} from '#/models/api/article/article-content'
import {
  CategoryPageRequestContent,
  TypeListResponseContent,
} from '#/models/api/common/category-content'
import { NoContent, question } from './client/endpoint'

/** The articles that the staff pass on to customers. */
export const articleApi = {
  types: question('article/typelist', NoContent, TypeListResponseContent),
  articles: question('article/index', CategoryPageRequestContent, ArticleListResponseContent),
  articleDetails: question(
    'article/detail',
    ArticleDetailsRequestContent,
    ArticleDetailsResponseContent,
  ),
}
