/*
 * Tracks return visits to aunties and customers during running services. The wait lists show
 * services whose visit for a given daytype is due and not yet recorded; saving a visit adds it to
 * the session's visits, which takes the service off that list. A visit is a copy of its service
 * plus the visit's own data, so about can describe both.
 */
import { midnight, now } from '../../base/time'
import {
  dayTypes,
  dueTime,
  runningServices,
  type Service,
  termOf,
  visits,
  visitTypes,
} from '../../data/customers/revisits'
import { type Endpoints, find, type Paging, paged, Refusal, type Session } from '../../endpoint'

const about = ({ contract, engagement: { auntie } }: Service) => ({
  contractcode: contract.contractcode,
  contractunicode: contract.unicode,
  employname: contract.employname,
  unicode: auntie.unicode,
  username: auntie.username,
  customerid: contract.customer.unicode,
  customername: contract.customername,
})

/**
 * Compares term objects by identity. It works because a saved visit keeps references to the
 * service's own contract and engagement; a deep copy would no longer match.
 */
const visitsOf = (service: Service, session: Session) =>
  visits(session).filter(visit => termOf(visit) === termOf(service))

const waitList =
  (type: number) =>
  ({ daytype, ...paging }: Paging & { daytype: number }, session: Session) => {
    // A service without visits passes the second filter, as every is true for an empty list. A
    // visit of another daytype does not take it off this list.
    const due = runningServices(session, type)
      .filter(service => dueTime(service, daytype) < midnight(1))
      .filter(service => visitsOf(service, session).every(visit => visit.daytype !== daytype))
      .sort((a, b) => termOf(b).stime - termOf(a).stime)
      .map(service => {
        const { stime, etime } = termOf(service)
        // contractauntieid is sent just for the auntie list, since saveinfo tells the two kinds
        // apart by its presence. infomonthtime takes the first visit, which is the latest because
        // saving adds at the front, or else the start of the term.
        return {
          contractauntieid:
            type === visitTypes.auntie ? service.engagement.contractauntieid : undefined,
          ...about(service),
          stime,
          etime,
          infomonthtime: visitsOf(service, session)[0]?.createtime ?? stime,
        }
      })
    return paged(due, paging)
  }

type NewVisit = {
  contractauntieid?: number
  contractunicode?: string
  daytype: number
  comment?: string
}

export const endpoints: Endpoints<Session> = {
  'returnvisit/auntiewaitlist': waitList(visitTypes.auntie),
  'returnvisit/customerwaitlist': waitList(visitTypes.customer),

  'returnvisit/returnlist': ({ type, ...paging }: Paging & { type: number }, session) => {
    const { total, list } = paged(
      visits(session).filter(visit => visit.type === type),
      paging,
    )
    return {
      total,
      list: list.map(visit => ({
        type,
        infotype: visit.daytype,
        infotypename: dayTypes.get(visit.daytype),
        comment: visit.comment,
        ...about(visit),
        createtime: visit.createtime,
        truename: visit.truename,
      })),
    }
  },

  'returnvisit/saveinfo': (
    { contractauntieid, contractunicode, daytype, comment }: NewVisit,
    session,
  ) => {
    if (!comment) throw new Refusal('请输入回访内容')
    // A customer visit has no contractauntieid, so the match then rests on the contract's code.
    const service = find(
      runningServices(session, contractauntieid ? visitTypes.auntie : visitTypes.customer),
      ({ contract, engagement }) =>
        engagement.contractauntieid === contractauntieid || contract.unicode === contractunicode,
      '合同不存在或已结束',
    )
    // The spread also brings the service's type, which returnlist filters by.
    visits(session).unshift({
      ...service,
      daytype,
      comment,
      truename: session.user.truename,
      createtime: now(),
    })
    return {}
  },
}
