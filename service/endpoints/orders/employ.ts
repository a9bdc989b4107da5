/*
 * Lists, shows, saves and sorts the session's jobs, and offers the icons they can use. The
 * endpoints work on the list that jobs returns and find single entries in it through byCode.
 * Answers pass through shown, while a job's parts go out only with the detail of one job.
 */
import { nextNumber } from '../../base/memory'
import { type Job, jobIcons, jobs } from '../../data/orders/jobs'
import { type Endpoints, find, moveBeside, paged, type Session } from '../../endpoint'

/**
 * Takes the parts out of the answer and adds a displayable address beside the stored imgurl, which
 * stays as it is for saving back.
 */
const shown = ({ servicelist: _, ...job }: Job, { file }: Session) => ({
  ...job,
  imgurlshow: file(job.imgurl),
})

const byCode = (list: Job[], code: string) => find(list, job => job.employcode === code)

export const endpoints: Endpoints<Session> = {
  'employ/employlist': (_, session) => paged(jobs(session).map(job => shown(job, session))),

  'employ/employinfo': ({ employcode }: { employcode: string }, session) => {
    const job = byCode(jobs(session), employcode)
    return {
      ...shown(job, session),
      servicelist: job.servicelist.map(part => {
        // Name, unit and price are read from the part's own job at each request, so a new price
        // there shows in the packages that contain it. Rounding is needed since 19.9 * 100 gives
        // 1989.9999999999998.
        const { employname, unit, unitprice } = byCode(jobs(session), part.employcode)
        // The parts' prices travel in cents, unlike the job's own.
        return { ...part, employname, unit, unitprice: Math.round(unitprice * 100) }
      }),
    }
  },

  'employ/employsave': ({ employcode, ...changes }: Partial<Job>, session) => {
    const list = jobs(session)
    if (employcode) {
      // Fields that were not sent keep their values. The code was split off above and cannot be
      // changed this way.
      Object.assign(byCode(list, employcode), changes)
      return { employcode }
    }
    // The new sortid is one below the lowest: with 3, 2 and 1 it becomes 0, which puts the job
    // last in descending order. The changes are spread last so that sent values replace these
    // defaults.
    const job: Job = {
      employcode: `E${nextNumber()}`,
      employname: '',
      status: 1,
      type: 0,
      imgurl: '',
      sortid: Math.min(...list.map(job => job.sortid)) - 1,
      comment: '',
      unit: 1001,
      usemin: 0,
      minnum: 1,
      unitprice: 0,
      servicelist: [],
      ...changes,
    }
    list.push(job)
    return { employcode: job.employcode }
  },

  'employ/employsort': (
    request: { employcode: string; sorttype: number; sortemploycode: string },
    session,
  ) => {
    const list = jobs(session).sort((a, b) => b.sortid - a.sortid)
    const job = byCode(list, request.employcode)
    const neighbour = byCode(list, request.sortemploycode)
    moveBeside(list, job, neighbour, request.sorttype)
    // Renumbers from the top after the move: four jobs get 4, 3, 2, 1, so sorting by sortid again
    // keeps this order.
    for (const [index, job] of list.entries()) job.sortid = list.length - index
    return {}
  },

  'employ/employimgs': (_, { file }) =>
    paged(jobIcons.map(name => `icons/${name}.svg`).map(url => ({ url, urlshow: file(url) }))),
}
