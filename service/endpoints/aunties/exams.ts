/*
 * Serves exams and their results; the result list follows the paging in the request, while the
 * exam list ignores the request and adds a link built from `unicode`.
 */
import type { Paging } from '../../base/paging'
import { paged } from '../../base/paging'
import { examResults, exams } from '../../data/aunties/exams'
import type { Endpoints, Session } from '../../endpoint'

export const endpoints: Endpoints<Session> = {
  'exam/getlist': (_, session) =>
    paged(
      exams(session).map(exam => ({
        ...exam,
        url: `${session.origin}/html/exam.html?paper=${exam.unicode}`,
      })),
    ),

  'exam/getresult': (paging: Paging, session) => paged(examResults(session), paging),
}
