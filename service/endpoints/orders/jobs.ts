/*
 * Answers the requests that read, save and reorder jobs, among them packages whose servicelist
 * names other jobs as parts. Reading strips a job through listed and fills in its parts from the
 * jobs they point to; saving and sorting change the entries behind jobs directly. Order is held
 * twice, in the array and in sortid, and sorting brings the two into line.
 */
import { nextNumber } from '../../base/memory'
import { paged } from '../../base/paging'
import { moveBeside } from '../../base/rows'
import { toCents } from '../../data/money/books'
import { type Job, jobIcons, jobOf, jobs, jobTypes } from '../../data/orders/jobs'
import type { Endpoints, Session } from '../../endpoint'

/**
 * The underscore only serves to leave servicelist out of the copy; the stored job keeps its parts.
 */
const listed = ({ servicelist: _, ...job }: Job, { file }: Session) => ({
  ...job,
  imgurlshow: file(job.imgurl),
})

export const endpoints: Endpoints<Session> = {
  'employ/employlist': (_, session) => paged(jobs(session).map(job => listed(job, session))),

  'employ/employinfo': ({ employcode }: { employcode: string }, session) => {
    const job = jobOf(session, employcode)
    return {
      ...listed(job, session),
      servicelist: job.servicelist.map(part => {
        // A part is looked up by its code on every request, so its name, unit and price follow
        // later edits of that job. A price of 12.5 yuan leaves as 1250.
        const { employname, unit, unitprice } = jobOf(session, part.employcode)
        // The parts' prices travel in cents, unlike the job's own.
        return { ...part, employname, unit, unitprice: toCents(unitprice) }
      }),
    }
  },

  'employ/employsave': ({ employcode, ...changes }: Partial<Job>, session) => {
    const list = jobs(session)
    if (employcode) {
      // Merges into the stored job itself, so a request with only a unitprice leaves name, icon
      // and parts alone.
      Object.assign(jobOf(session, employcode), changes)
      return { employcode }
    }
    // Defaults make a partial request a complete job. A lowest sortid of 5 gives the new one 4,
    // behind the others when sorted downwards.
    const job: Job = {
      employcode: `E${nextNumber()}`,
      employname: '',
      status: 1,
      type: jobTypes.longTerm,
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
    // Highest sortid first. The sort works in place, so moveBeside and the renumbering below act
    // on the array jobs returned.
    const list = jobs(session).sort((a, b) => b.sortid - a.sortid)
    const job = jobOf(session, request.employcode)
    const neighbour = jobOf(session, request.sortemploycode)
    moveBeside(list, job, neighbour, request.sorttype)
    // Three jobs end up with 3, 2, 1, which leaves no gaps or equal numbers.
    for (const [index, job] of list.entries()) job.sortid = list.length - index
    return {}
  },

  'employ/employimgs': (_, { file }) =>
    paged(jobIcons.map(name => `jobs/${name}.svg`).map(url => ({ url, urlshow: file(url) }))),
}
