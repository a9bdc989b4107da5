import {
  CategoryPageRequestContent,
  TypeListResponseContent,
} from '#/models/api/common/category-content'
import { PosterListResponseContent } from '#/models/api/poster/poster-list-content'
import { NoContent, question } from './client/endpoint'

/** The backgrounds that posters are made on. */
export const posterApi = {
  types: question('poster/typelist', NoContent, TypeListResponseContent),
  posters: question('poster/index', CategoryPageRequestContent, PosterListResponseContent),
}
