/*
 * Serves the poster categories and a paged list by category. The preview and the full picture are
 * both found by the poster's id, so each poster needs two files.
 */
import { posters, posterTypes } from '../../data/promotion/posters'
import type { Endpoints, Session } from '../../endpoint'
import type { CategoryPage } from './category-page'
import { pageOf } from './category-page'

export const endpoints: Endpoints<Session> = {
  'poster/typelist': () => ({ list: posterTypes }),

  'poster/index': (request: CategoryPage, { file }) =>
    pageOf(posters, request, ({ id, postername }) => ({
      id,
      postername,
      thumburl: file(`previews/${id}.svg`),
      url: file(`posters/${id}.svg`),
    })),
}
