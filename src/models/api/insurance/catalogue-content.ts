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
import { looseReal } from '#/base/records/record-kinds'

/** An insurer. */
const Company = record({ code: required(integer), name: text })
export type Company = ValueOf<typeof Company>

export const CompaniesResponseContent = record({ list: withDefault(list(Company), []) })

/** For one person, and unlike all other money in yuan. 0 where that period is not sold. */
const price = withDefault(looseReal, 0)

const Product = record({
  /** The code of its insurer. */
  type: named('insurancetype', integer),
  code: named('insurancecode', required(text)),
  name: named('insurancename', withDefault(text, '')),
  recommend: text,
  dayPrice: named('daymoney', price),
  monthPrice: named('monthmoney', price),
  yearPrice: named('yearmoney', price),
})
export type Product = ValueOf<typeof Product>

export const ProductsResponseContent = record({ list: withDefault(list(Product), []) })

export const ProductDetailsRequestContent = record({ code: named('insurancecode', required(text)) })

const ProductProtectItem = record({
  name: withDefault(text, ''),
  /** How much is covered. */
  defaultValue: withDefault(text, ''),
  description: withDefault(text, ''),
})

export const ProductDetailsResponseContent = record({
  protectItems: withDefault(list(ProductProtectItem), []),
  tips: withDefault(list(text), []),
})
export type ProductDetailsResponseContent = ValueOf<typeof ProductDetailsResponseContent>
