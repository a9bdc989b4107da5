/*
 * Keeps what is written about aunties: staff remarks and bans share one collection and differ by
 * `type`. Writing a ban also changes the status of the auntie. Clients mostly name a comment by a
 * code that `commentCode` computes from the comment and the session, and `commentOf` finds the
 * comment again by that code.
 */
import { nextNumber } from '../../base/memory'
import type { Paging } from '../../base/paging'
import { paged } from '../../base/paging'
import { Refusal } from '../../base/refusal'
import { find, remove } from '../../base/rows'
import { now } from '../../base/time'
import { setStatus } from '../../data/aunties/auntie-changes'
import { auntieOf, auntieStatuses } from '../../data/aunties/aunties'
import {
  type Comment,
  commentCode,
  comments,
  commentTypes,
  type Scores,
} from '../../data/aunties/comments'
import type { ByCode } from '../../endpoint'
import { type Endpoints, photoList, type Session } from '../../endpoint'

/**
 * The code is computed anew for each comment until one matches, so it must be given back in a
 * session for which `commentCode` yields the same text.
 */
const commentOf = (session: Session, code: string) =>
  find(comments(session), comment => commentCode(comment, session) === code)

/**
 * Takes `id` and the auntie object out of the row, so the client gets the code and three fields of
 * the auntie instead. Without photos `imglist` is undefined and is left out of the JSON.
 */
function listed(entry: Comment, session: Session) {
  const { id, auntie, photos, ...comment } = entry
  return {
    ...comment,
    code: commentCode(entry, session),
    unicode: auntie.unicode,
    username: auntie.username,
    avatar: session.file(auntie.avatar),
    blackstatus: Number(comment.type === commentTypes.ban),
    imglist: photos.length ? photoList(photos, session) : undefined,
  }
}

type Writing = ByCode &
  Scores & { blackstatus: number; showstatus: number; comment?: string; imglist?: string[] }

export const endpoints: Endpoints<Session> = {
  'auntiecomment/commentlist': (
    { unicode, type, ...paging }: Paging & { unicode?: string; type?: number },
    session,
  ) => {
    // An empty `unicode` lets every auntie through, but `type` is compared with undefined, so that
    // type 0 still filters.
    const found = comments(session)
      .filter(comment => !unicode || comment.auntie.unicode === unicode)
      .filter(comment => type === undefined || comment.type === type)
    return paged(found, paging, comment => listed(comment, session))
  },

  'auntiecomment/auntiecomment': (
    { unicode, blackstatus, comment, imglist = [], ...marks }: Writing,
    session,
  ) => {
    const auntie = auntieOf(session, unicode)
    // Refused before the first write, so that neither a comment nor a ban is left behind.
    if (!comment) throw new Refusal('请填写内容')
    // `marks` is spread first, so that no field of the request can replace the number, type,
    // author or time set here.
    comments(session).unshift({
      ...marks,
      id: nextNumber(),
      auntie,
      type: blackstatus ? commentTypes.ban : commentTypes.staff,
      nickname: session.user.truename,
      comment,
      photos: imglist,
      updatetime: now(),
    })
    if (blackstatus) setStatus(auntie, auntieStatuses.banned, comment, session)
    return {}
  },

  'auntiecomment/setshowstatus': (request: { code: string; showstatus: number }, session) => {
    commentOf(session, request.code).showstatus = request.showstatus
    return {}
  },

  'auntiecomment/delinfo': ({ code }: { code: string }, session) => {
    // The row is looked up once and then removed by identity, so the code need not be computed
    // again during removal.
    const deleted = commentOf(session, code)
    remove(comments(session), comment => comment === deleted)
    return {}
  },

  /** With "#" and "&" in it, at which a text message that is not escaped would end. */
  'auntiecomment/createcustomercomment': (request: ByCode, session) => {
    const { origin, company, user } = session
    const path = `${company.companycode}/${auntieOf(session, request.unicode).unicode}`
    return { url: `${origin}/webapp/#/evaluate/${path}?from=invitation&by=${user.unicode}` }
  },

  'auntiecomment/getCommentAuntie': ({ commentId }: { commentId: number }, session) => {
    // Here the request carries the numeric `id`, not the code.
    const { auntie } = find(comments(session), comment => comment.id === commentId)
    return {
      unicode: auntie.unicode,
      username: auntie.username,
      avatar: session.file(auntie.avatar),
    }
  },
}
