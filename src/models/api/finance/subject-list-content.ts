import { flag, list, record, text } from '#/base/record'
import { coded } from '#/base/record-kinds'
import { PayType, TargetType } from '#/models/subject'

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
