import {
  CategoryPageRequestContent,
  TypeListResponseContent,
} from '#/models/api/common/category-content'
import { PosterListResponseContent } from '#/models/api/poster/poster-list-content'
import { endpoint, NoContent } from './client/endpoint'

/** The backgrounds that posters are made on. */
export const posterApi = {
  types: endpoint('poster/typelist', NoContent, TypeListResponseContent),
  posters: endpoint('poster/index', CategoryPageRequestContent, PosterListResponseContent),
}
