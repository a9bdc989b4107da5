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
import { cents, day } from '#/base/records/record-kinds'

/** A package of examinations. */
const Product = record({
  code: named('inspectcode', required(text)),
  name: named('inspectname', withDefault(text, '')),
  imageUrl: named('inspectimg', text),
  /** For one person. */
  price: withDefault(cents, 0),
  /** HTML, as are `companyDesc`, `remarks` and `description`. */
  introduce: text,
})
export type Product = ValueOf<typeof Product>

export const ProductsResponseContent = record({
  companyDesc: named('companydesc', text),
  list: withDefault(list(Product), []),
})

export const ProductDetailsRequestContent = record({ code: named('inspectcode', required(text)) })

/** A hospital at which a package can be taken. */
const ProductAddress = record({
  id: named('areaid', required(integer)),
  name: named('hospitalname', text),
  address: text,
  phone: text,
  remarks: text,
  dates: named('maketimelist', withDefault(list(day), [])),
})
export type ProductAddress = ValueOf<typeof ProductAddress>

export const ProductDetailsResponseContent = record({
  description: named('inspectdesc', text),
  list: withDefault(list(ProductAddress), []),
})
