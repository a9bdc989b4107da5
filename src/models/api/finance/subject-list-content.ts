import { flag, list, record, text } from '#/base/records/record'
import { coded } from '#/base/records/record-kinds'
import { PayType, TargetType } from '#/models/money/subject'

export const SubjectListResponseContent = record({
  list: list(
    record({
      typecode: text,
      typename: text,
      inout: coded(PayType),
      type: coded(TargetType),
      sysdata: flag,
    }),
  ),
})
