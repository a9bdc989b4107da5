/*
 * Decides which running services still need a return visit and keeps the visits made. Both wait
 * lists come from one function that is given the type, and they compare the session's running
 * services with its recorded visits. Saving finds the service again, so a visit can be recorded
 * only while the service is among the running ones, and the visit then counts against that
 * service's term.
 */
import type { Paging } from '../../base/paging'
import { paged } from '../../base/paging'
import { Refusal } from '../../base/refusal'
import { find } from '../../base/rows'
import { midnight, now } from '../../base/time'
import {
  dayTypes,
  dueTime,
  revisits,
  revisitTypes,
  runningServices,
  type Service,
  termOf,
} from '../../data/customers/revisits'
import type { Endpoints, Session } from '../../endpoint'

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
 * The terms must be the same object, not just have equal dates, so two services with the same
 * period keep their visits apart.
 */
const revisitsOf = (session: Session, service: Service) =>
  revisits(session).filter(visit => termOf(visit) === termOf(service))

/**
 * The outer call fixes the type when the endpoints are built; the inner function is the handler
 * for each request.
 */
const waitList =
  (type: number) =>
  ({ daytype, ...paging }: Paging & { daytype: number }, session: Session) => {
    // Due means a due time strictly before midnight(1). Of the due services, those with a recorded
    // visit of this daytype go, and the rest are ordered by latest start first.
    const due = runningServices(session, type)
      .filter(service => dueTime(service, daytype) < midnight(1))
      .filter(service => revisitsOf(session, service).every(visit => visit.daytype !== daytype))
      .sort((a, b) => termOf(b).stime - termOf(a).stime)
      .map(service => {
        const { stime, etime } = termOf(service)
        // infomonthtime falls back to stime for a service that has had no visit yet.
        return {
          contractauntieid:
            type === revisitTypes.auntie ? service.engagement.contractauntieid : undefined,
          ...about(service),
          stime,
          etime,
          infomonthtime: revisitsOf(session, service)[0]?.createtime ?? stime,
        }
      })
    return paged(due, paging)
  }

type NewRevisit = {
  contractauntieid?: number
  contractunicode?: string
  daytype: number
  comment?: string
}

export const endpoints: Endpoints<Session> = {
  'returnvisit/auntiewaitlist': waitList(revisitTypes.auntie),
  'returnvisit/customerwaitlist': waitList(revisitTypes.customer),

  'returnvisit/returnlist': ({ type, ...paging }: Paging & { type: number }, session) => {
    const ofType = revisits(session).filter(visit => visit.type === type)
    return paged(ofType, paging, visit => ({
      type,
      infotype: visit.daytype,
      infotypename: dayTypes.get(visit.daytype),
      comment: visit.comment,
      ...about(visit),
      createtime: visit.createtime,
      truename: visit.truename,
    }))
  },

  'returnvisit/saveinfo': (
    { contractauntieid, contractunicode, daytype, comment }: NewRevisit,
    session,
  ) => {
    // Checked first, so a visit without text is refused before the services are searched.
    if (!comment) throw new Refusal('请输入回访内容')
    // The presence of contractauntieid chooses which kind of service is searched, and the same id
    // then picks the engagement.
    const service = find(
      runningServices(session, contractauntieid ? revisitTypes.auntie : revisitTypes.customer),
      ({ contract, engagement }) =>
        engagement.contractauntieid === contractauntieid || contract.unicode === contractunicode,
      '合同不存在或已结束',
    )
    // Added at the front: the wait list reads the first match as the latest visit.
    revisits(session).unshift({
      ...service,
      daytype,
      comment,
      truename: session.user.truename,
      createtime: now(),
    })
    return {}
  },
}
