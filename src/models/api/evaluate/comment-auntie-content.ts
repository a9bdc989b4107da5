import { integer, record, text } from '#/base/records/record'

export const CommentAuntieRequestContent = record({ commentId: integer })

export const CommentAuntieResponseContent = record({ unicode: text, username: text, avatar: text })
