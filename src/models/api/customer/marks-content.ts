import { named, record } from '#/base/records/record'
import { coded, codes } from '#/base/records/record-kinds'
import { UrgentStatus } from '#/models/values/statuses'
import { customerId } from './customer-content'

export const SetUrgentStatusRequestContent = record({
  unicode: customerId,
  urgent: named('urgentstatus', coded(UrgentStatus)),
})

/** Without codes the customer has no tags left. */
export const SetTagsRequestContent = record({
  unicode: customerId,
  tagCodes: named('tagcode', codes),
})
