import {
  flag,
  integer,
  list,
  named,
  record,
  required,
  text,
  type ValueOf,
  withDefault,
} from '#/base/records/record'
import { cents, coded, codes, ids, seconds } from '#/base/records/record-kinds'
import { InsurancePeriod } from '#/models/values/insurance-period'

const id = required(integer)
const period = named('yearmonth', coded(InsurancePeriod))

export const CreateRequestContent = record({
  productCode: named('insurancecode', required(text)),
  period: required(period),
  quantity: required(integer),
  auntieCodes: named('auntie', required(codes)),
  titleId: named('title_id', integer),
})

export const CreateResponseContent = record({ id })

export const OnlinePayRequestContent = record({
  insuranceId: id,
  payType: named('paytype', required(text)),
})

export const OnlinePayResponseContent = record({ payUrl: text, authUrl: text })

export const InsuranceListRequestContent = record({
  page: required(integer),
  limit: required(integer),
  /** 0 all, 1 expiring soon, 2 expired, 3 unpaid. */
  type: required(integer),
  keyword: text,
})

const InsuranceListItemAuntie = record({
  /** Of her entry in this policy. */
  id,
  name: named('username', withDefault(text, '')),
  cardId: named('cardid', text),
  /** 0 while a substitution takes her off, 2 while one puts her on. */
  substituteStatus: named('substitute_status', integer),
  /** 2 once she has left the cover. */
  process: withDefault(integer, 0),
})
export type InsuranceListItemAuntie = ValueOf<typeof InsuranceListItemAuntie>

const aunties = withDefault(list(InsuranceListItemAuntie), [])

const InsuranceListItem = record({
  id,
  /** The number of the order; the insurer gives `policyNo` once it has been paid. */
  orderNo: named('insuranceno', text),
  policyNo: named('policy_no', text),
  productName: named('insurancename', withDefault(text, '')),
  companyName: named('insurancetypename', text),
  period,
  quantity: withDefault(integer, 1),
  startTime: named('starttime', seconds),
  endTime: named('endtime', seconds),
  amount: named('money', cents),
  /** Addresses of the two documents. */
  policyUrl: named('elepolicy', text),
  invoiceUrl: named('eleinvoice', text),
  paid: withDefault(flag, false),
  substitutes: withDefault(integer, 0),
  maxSubstitutes: named('max_substitutes', withDefault(integer, 0)),
  createTime: named('createtime', seconds),
  aunties,
})
export type InsuranceListItem = ValueOf<typeof InsuranceListItem>

export const InsuranceListResponseContent = record({
  total: integer,
  list: list(InsuranceListItem),
})

export const ApplySubstituteRequestContent = record({
  insuranceId: id,
  oldAuntieIds: required(ids),
  newAunties: required(codes),
})

/** Only the entries that are new. */
export const ApplySubstituteResponseContent = record({ aunties })
