/*
 * Describes two lookups that follow each other: first the offices, then, with the id of one of
 * them, its certificates and their levels. The ids of a certificate and a level are what a new
 * order is made of.
 */
import {
  integer,
  list,
  named,
  record,
  required,
  text,
  type ValueOf,
  withDefault,
} from '#/base/records/record'
import { cents, under } from '#/base/records/record-kinds'

/** An office that issues certificates. */
const OrganizationListItem = record({
  id: named('officeid', required(integer)),
  name: named('officename', text),
  images: named('officeimglist', required(list(under('url', text)))),
})
export type OrganizationListItem = ValueOf<typeof OrganizationListItem>

export const OrganizationListResponseContent = record({
  list: required(list(OrganizationListItem)),
})

export const CertificateListRequestContent = record({
  organizationId: named('officeid', required(integer)),
})

/**
 * A level that comes without a price reads as 0, so a 0 does not tell whether a price was sent.
 */
const CertificateLevelListItem = record({
  id: named('levelid', required(integer)),
  name: named('levelname', text),
  /** For one student. */
  price: withDefault(cents, 0),
})
export type CertificateLevelListItem = ValueOf<typeof CertificateLevelListItem>

/**
 * The ids are required at both depths, because a new order has to name certificate and level; the
 * names may be undefined.
 */
const CertificateListItem = record({
  id: named('certid', required(integer)),
  name: named('certname', text),
  levels: named('certlevellist', required(list(CertificateLevelListItem))),
})
export type CertificateListItem = ValueOf<typeof CertificateListItem>

export const CertificateListResponseContent = record({ list: required(list(CertificateListItem)) })
