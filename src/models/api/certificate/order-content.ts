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

const orderno = required(text)
const imgid = required(integer)

export const CreateOrderRequestContent = record({
  auntie: required(codes),
  certid: required(integer),
  levelid: required(integer),
})

export const CreateOrderResponseContent = record({ orderno: text })

const order = {
  orderno,
  ordermoney: withDefault(cents, 0),
  officename: withDefault(text, ''),
  certname: withDefault(text, ''),
  levelname: withDefault(text, ''),
  paid: named('paystatus', withDefault(flag, false)),
  createtime: seconds,
}

const student = {
  /** Her line in the order. */
  detailid: required(integer),
  name: named('username', text),
  cardId: named('cardid', text),
  avatar: text,
}

export const OrderListRequestContent = record({ page: required(integer), limit: required(integer) })

const OrderListItem = record({ ...order, auntielist: withDefault(list(record(student)), []) })
export type OrderListItem = ValueOf<typeof OrderListItem>

export const OrderListResponseContent = record({ total: integer, list: list(OrderListItem) })

export const OrderDetailsRequestContent = record({ orderno })

const OrderDetailsImageListItem = record({ imgid, url: text })
export type OrderDetailsImageListItem = ValueOf<typeof OrderDetailsImageListItem>

const images = withDefault(list(OrderDetailsImageListItem), [])

export const OrderDetailsResponseContent = record({
  ...order,
  imgs: images,
  auntielist: withDefault(list(record({ ...student, auntieimgs: images })), []),
})
export type OrderDetailsResponseContent = ValueOf<typeof OrderDetailsResponseContent>

export const NewOrderImageRequestContent = record({
  orderno,
  /** 0 for a photo of the order as a whole. */
  detailid: required(integer),
  /** Its path in the object store. */
  imgurl: required(text),
})

export const NewOrderImageResponseContent = record({ imgid })

export const DeleteOrderImageRequestContent = record({ orderno, imgid })

export const PayOrderRequestContent = record({ orderno })
