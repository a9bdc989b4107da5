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
import { seconds } from '#/base/records/record-kinds'

const Article = record({
  unicode: required(text),
  title: text,
  thumbUrl: named('thumburl', text),
  views: withDefault(integer, 0),
  shareTimes: named('sharetimes', withDefault(integer, 0)),
  createTime: named('createtime', seconds),
})
export type Article = ValueOf<typeof Article>

export const ArticleListResponseContent = record({ total: integer, list: required(list(Article)) })

export const ArticleDetailsRequestContent = record({ unicode: text })

export const ArticleDetailsResponseContent = record({
  unicode: text,
  title: text,
  thumbUrl: named('thumburl', text),
  content: text,
  createTime: named('createtime', seconds),
})
