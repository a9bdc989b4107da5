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
import { coded, seconds } from '#/base/records/record-kinds'
import { PhotoContent } from '#/models/api/photo-content'
import { CustomerStatus } from '#/models/values/statuses'
import { customerId } from './customer-content'

/** A change of status is a text too. */
export const followTypes = { text: 0, photos: 1 }

export const FollowListRequestContent = record({
  unicode: customerId,
  page: required(integer),
  limit: required(integer),
})

const FollowItem = record({
  author: named('truename', text),
  status: named('customerstatus', withDefault(coded(CustomerStatus), CustomerStatus.awaiting)),
  type: integer,
  comment: text,
  images: named('imglist', list(PhotoContent)),
  time: named('createtime', seconds),
})
export type FollowItem = ValueOf<typeof FollowItem>

export const FollowListResponseContent = record({ total: integer, list: list(FollowItem) })

export const PostFollowRequestContent = record({
  unicode: named('customerid', required(text)),
  type: integer,
  /** Becomes the customer's. */
  status: named('customerstatus', coded(CustomerStatus)),
  /** The text, or the paths of the photos joined by ",". */
  comment: text,
})
