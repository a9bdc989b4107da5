/*
 * Finds a comment by its numeric id within the session and answers with the auntie it is about,
 * her avatar as a full address.
 */
import { comments } from '../data/comments'
import { type Endpoints, find, type Session } from '../endpoint'

export const endpoints: Endpoints<Session> = {
  'auntiecomment/getCommentAuntie': ({ commentId }: { commentId: number }, session) => {
    const { auntie } = find(comments(session), comment => comment.id === commentId)
    return {
      unicode: auntie.unicode,
      username: auntie.username,
      avatar: session.file(auntie.avatar),
    }
  },
}
