/*
 * Lists the session's advertisements, turning icon names into picture addresses and pages into
 * links; a row without a page gets no link.
 */
import { paged } from '../../base/paging'
import { advertisements } from '../../data/promotion/advertisements'
import type { Endpoints, Session } from '../../endpoint'

export const endpoints: Endpoints<Session> = {
  'baseinfo/indexad': (_, session) =>
    paged(
      advertisements(session).map(({ icon, page, ...texts }) => ({
        ...texts,
        img: session.file(`icons/${icon}.svg`),
        url: page && `${session.origin}/html/${page}`,
      })),
    ),
}
