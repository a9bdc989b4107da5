import { named, record } from '#/base/record'
import { coded, codes } from '#/base/record-kinds'
import { UrgentStatus } from '#/models/statuses'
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
