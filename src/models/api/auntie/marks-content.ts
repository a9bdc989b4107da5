import { flag, named, record, text } from '#/base/record'
import { coded } from '#/base/record-kinds'
import { AuntieStatus, UrgentStatus } from '#/models/statuses'

export const SetAuntieStatusRequestContent = record({
  unicode: text,
  auntiestatus: coded(AuntieStatus),
  comment: text,
})

export const SetUrgentStatusRequestContent = record({
  unicode: text,
  urgentstatus: coded(UrgentStatus),
})

export const FavoriteRequestContent = record({ unicode: text, favorite: named('type', flag) })

/** Whether she is shown on the company's micro-site. */
export const ShowcaseRequestContent = record({ unicode: text, showmobile: flag })
