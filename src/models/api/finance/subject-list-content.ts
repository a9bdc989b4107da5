import { flag, list, named, record, text } from '#/base/records/record'
import { coded } from '#/base/records/record-kinds'
import { PayType, TargetType } from '#/models/money/subject'

export const SubjectListResponseContent = record({
  list: list(
    record({
      code: named('typecode', text),
      name: named('typename', text),
      payType: named('inout', coded(PayType)),
      targetType: named('type', coded(TargetType)),
      systemCode: named('sysdata', flag),
    }),
  ),
})
