/*
 * Lists, writes, hides and deletes comments on aunties, and makes the address at which a customer
 * can write one. Outside, a comment goes by a code computed from it, which commentOf() resolves;
 * only getCommentAuntie takes the numeric id. Writing a comment can also ban the auntie, through
 * setStatus() of the auntie endpoints.
 */
import { nextNumber } from '../../base/memory'
import { now } from '../../base/time'
import {
  type Comment,
  commentCode,
  comments,
  commentTypes,
  type Scores,
} from '../../data/aunties/comments'
import {
  type Endpoints,
  find,
  type Paging,
  paged,
  Refusal,
  remove,
  type Session,
} from '../../endpoint'
import { auntieOf, type ByCode, setStatus } from './auntie'

/**
 * The code is not looked up in a field but computed for one comment after another until it
 * matches.
 */
const commentOf = (code: string, session: Session) =>
  find(comments(session), comment => commentCode(comment, session) === code)

function listed(entry: Comment, session: Session) {
  // The id, the auntie object and the raw photo paths are taken out so that the spread does not
  // send them; the code, a few of her fields and full addresses go instead.
  const { id, auntie, photos, ...comment } = entry
  return {
    ...comment,
    code: commentCode(entry, session),
    unicode: auntie.unicode,
    username: auntie.username,
    avatar: session.file(auntie.avatar),
    blackstatus: Number(comment.type === commentTypes.ban),
    imglist: photos.length
      ? photos.map(session.file).map(url => ({ url, thumburl: url }))
      : undefined,
  }
}

type Writing = ByCode &
  Scores & { blackstatus: number; showstatus: number; comment?: string; imglist?: string[] }

export const endpoints: Endpoints<Session> = {
  'auntiecomment/commentlist': (
    { unicode, type, ...paging }: Paging & { unicode?: string; type?: number },
    session,
  ) => {
    // An empty unicode means all aunties. The type is compared with undefined, so a type of 0
    // still filters.
    const found = comments(session)
      .filter(comment => !unicode || comment.auntie.unicode === unicode)
      .filter(comment => type === undefined || comment.type === type)
    const { total, list } = paged(found, paging)
    return { total, list: list.map(comment => listed(comment, session)) }
  },

  'auntiecomment/auntiecomment': (
    { unicode, blackstatus, comment, imglist = [], ...marks }: Writing,
    session,
  ) => {
    const auntie = auntieOf({ unicode }, session)
    // This stands before the first write, so a refused request leaves neither a comment nor a ban.
    if (!comment) throw new Refusal('请填写内容')
    // New comments go to the front. The marks are spread first, so the request cannot replace the
    // id, type, author or time set here.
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
    // The text of the comment doubles as the reason for the ban, in both the record and its log.
    return blackstatus ? setStatus(auntie, -1, comment, session) : {}
  },

  'auntiecomment/setshowstatus': (request: { code: string; showstatus: number }, session) => {
    commentOf(request.code, session).showstatus = request.showstatus
    return {}
  },

  'auntiecomment/delinfo': ({ code }: { code: string }, session) => {
    // Resolved once and then removed by identity, which spares computing the codes again during
    // removal.
    const deleted = commentOf(code, session)
    remove(comments(session), comment => comment === deleted)
    return {}
  },

  /** With "#" and "&" in it, at which a text message that is not escaped would end. */
  'auntiecomment/createcustomercomment': (request: ByCode, session) => {
    const { origin, company, user } = session
    // The code is read from the auntie found, not from the request, so the lookup comes before any
    // address is made.
    const path = `${company.companycode}/${auntieOf(request, session).unicode}`
    return { url: `${origin}/webapp/#/evaluate/${path}?from=invitation&by=${user.unicode}` }
  },

  'auntiecomment/getCommentAuntie': ({ commentId }: { commentId: number }, session) => {
    const { auntie } = find(comments(session), comment => comment.id === commentId)
    return {
      unicode: auntie.unicode,
      username: auntie.username,
      avatar: session.file(auntie.avatar),
    }
  },
}
