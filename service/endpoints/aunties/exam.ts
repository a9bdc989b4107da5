/*
 * Lists the session's exams, each with the address of its paper on the session's origin, and pages
 * through the exam results.
 */
import { examResults, exams } from '../../data/aunties/exams'
import { type Endpoints, type Paging, paged, type Session } from '../../endpoint'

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
