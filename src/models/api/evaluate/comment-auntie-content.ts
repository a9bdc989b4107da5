import { integer, named, record, text } from '#/base/records/record'

export const CommentAuntieRequestContent = record({ commentId: integer })

export const CommentAuntieResponseContent = record({
  unicode: text,
  name: named('username', text),
  avatar: text,
})
