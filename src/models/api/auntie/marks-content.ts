import { flag, named, record, required, text } from '#/base/records/record'
import { coded } from '#/base/records/record-kinds'
import { AuntieStatus, UrgentStatus } from '#/models/values/statuses'

export const SetAuntieStatusRequestContent = record({
  unicode: required(text),
  status: named('auntiestatus', coded(AuntieStatus)),
  comment: text,
})

export const SetUrgentStatusRequestContent = record({
  unicode: required(text),
  urgent: named('urgentstatus', coded(UrgentStatus)),
})

export const FavoriteRequestContent = record({
  unicode: required(text),
  favorite: named('type', flag),
})

/** Whether she is shown on the company's micro-site. */
export const ShowcaseRequestContent = record({
  unicode: required(text),
  isShowcased: named('showmobile', flag),
})
