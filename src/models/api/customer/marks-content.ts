import { named, record, required, text } from '#/base/record'
import { coded, codes } from '#/base/record-kinds'
import { UrgentStatus } from '#/models/statuses'

const unicode = named('id', required(text))

export const SetUrgentStatusRequestContent = record({
  unicode,
  urgent: named('urgentstatus', coded(UrgentStatus)),
})

/** Without codes the customer has no tags left. */
export const SetTagsRequestContent = record({ unicode, tagCodes: named('tagcode', codes) })
