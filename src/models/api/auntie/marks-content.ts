import { flag, named, record, required, text } from '#/base/record'
import { coded } from '#/base/record-kinds'
import { AuntieStatus, UrgentStatus } from '#/models/statuses'

export const SetAuntieStatusRequestContent = record({
  unicode: required(text),
  auntiestatus: coded(AuntieStatus),
  comment: text,
})

export const SetUrgentStatusRequestContent = record({
  unicode: required(text),
  urgentstatus: coded(UrgentStatus),
})

export const FavoriteRequestContent = record({
  unicode: required(text),
  favorite: named('type', flag),
})

/** Whether she is shown on the company's micro-site. */
export const ShowcaseRequestContent = record({ unicode: required(text), showmobile: flag })
