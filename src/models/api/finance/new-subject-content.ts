import { named, record, required, text } from '#/base/records/record'
import { coded } from '#/base/records/record-kinds'
import { PayType, TargetType } from '#/models/money/subject'

export const NewSubjectRequestContent = record({
  name: named('typename', text),
  payType: named('inout', coded(PayType)),
  targetType: named('type', coded(TargetType)),
})

export const NewSubjectResponseContent = record({ code: named('typecode', required(text)) })
