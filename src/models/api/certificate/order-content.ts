/*
 * Describes the bodies around certificate orders: creating, listing, opening, adding and deleting
 * photos, and paying. The order number from the creation is the key that the later requests for
 * one order carry. Members that list and details share are plain objects spread into both records,
 * so a change to them reaches both.
 */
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
import { cents, codes, seconds } from '#/base/records/record-kinds'

const orderNo = named('orderno', required(text))
const imageId = named('imgid', required(integer))

export const CreateOrderRequestContent = record({
  auntieCodes: named('auntie', required(codes)),
  certificateId: named('certid', required(integer)),
  levelId: named('levelid', required(integer)),
})

/**
 * Unlike the shared `orderNo`, this one is not required, so its absence has to be handled before
 * the order is opened or paid.
 */
export const CreateOrderResponseContent = record({ orderNo: named('orderno', text) })

/**
 * Defaults fill what is missing: an order without `paystatus` reads as unpaid, one without
 * `ordermoney` as 0. `createTime` has no default and may be undefined.
 */
const order = {
  orderNo,
  amount: named('ordermoney', withDefault(cents, 0)),
  organizationName: named('officename', withDefault(text, '')),
  certificateName: named('certname', withDefault(text, '')),
  levelName: named('levelname', withDefault(text, '')),
  paid: named('paystatus', withDefault(flag, false)),
  createTime: named('createtime', seconds),
}

/**
 * A student is known by `detailid`, not by the auntie code that was sent at creation. A photo for
 * her has to carry this id.
 */
const student = {
  /** Her line in the order. */
  studentId: named('detailid', required(integer)),
  name: named('username', text),
  cardId: named('cardid', text),
  avatar: text,
}

export const OrderListRequestContent = record({ page: required(integer), limit: required(integer) })

const OrderListItem = record({
  ...order,
  students: named('auntielist', withDefault(list(record(student)), [])),
})
export type OrderListItem = ValueOf<typeof OrderListItem>

export const OrderListResponseContent = record({ total: integer, list: list(OrderListItem) })

export const OrderDetailsRequestContent = record({ orderNo })

const OrderDetailsImageListItem = record({ imageId, url: text })
export type OrderDetailsImageListItem = ValueOf<typeof OrderDetailsImageListItem>

/**
 * Serves twice in the details, for the order under `imgs` and for each student under `auntieimgs`.
 * A missing list reads as an empty one in both places.
 */
const images = withDefault(list(OrderDetailsImageListItem), [])

export const OrderDetailsResponseContent = record({
  ...order,
  images: named('imgs', images),
  students: named(
    'auntielist',
    withDefault(list(record({ ...student, images: named('auntieimgs', images) })), []),
  ),
})
export type OrderDetailsResponseContent = ValueOf<typeof OrderDetailsResponseContent>

export const NewOrderImageRequestContent = record({
  orderNo,
  /** 0 for a photo of the order as a whole. */
  studentId: named('detailid', required(integer)),
  /** Its path in the object store. */
  imagePath: named('imgurl', required(text)),
})

export const NewOrderImageResponseContent = record({ imageId })

/**
 * The image id is enough for either sort of photo, so no `studentId` goes along.
 */
export const DeleteOrderImageRequestContent = record({ orderNo, imageId })

export const PayOrderRequestContent = record({ orderNo })
