import {
  integer,
  list,
  record,
  required,
  text,
  type ValueOf,
  withDefault,
} from '#/base/records/record'
import { seconds } from '#/base/records/record-kinds'

const Article = record({
  unicode: required(text),
  title: text,
  thumburl: text,
  views: withDefault(integer, 0),
  sharetimes: withDefault(integer, 0),
  createtime: seconds,
})
export type Article = ValueOf<typeof Article>

export const ArticleListResponseContent = record({ total: integer, list: required(list(Article)) })

export const ArticleDetailsRequestContent = record({ unicode: text })

export const ArticleDetailsResponseContent = record({
  unicode: text,
  title: text,
  thumburl: text,
  content: text,
  createtime: seconds,
})
