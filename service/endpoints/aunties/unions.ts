/*
 * Lets companies found unions, join them and see each other's tips about aunties. `unions()` takes
 * no session, so all companies share one collection, and the helpers here decide who may do what:
 * `joinedUnion` admits members, `ownUnion` only administrators of the founding company. An
 * application is a row in `members` with the waiting status until the owner accepts it or has it
 * removed.
 */
import { nextNumber } from '../../base/memory'
import type { Paging } from '../../base/paging'
import { paged } from '../../base/paging'
import { Refusal } from '../../base/refusal'
import { find, remove } from '../../base/rows'
import { now } from '../../base/time'
import {
  memberStatuses,
  membersOf,
  newUnion,
  type Tip,
  tipsIn,
  type Union,
  unions,
} from '../../data/aunties/unions'
import { requireAdministrator } from '../../data/company/rights'
import type { Endpoints, Session } from '../../endpoint'

type ById = { circleid: string }

type Settings = Partial<
  Pick<Union, 'circlelogo' | 'circledesc' | 'jointype' | 'joinpwd' | 'joinverify' | 'auntietip'>
>

const unionOf = ({ circleid }: ById) =>
  find(unions(), union => union.circleid === circleid, '圈子不存在')

/**
 * Asks `membersOf` rather than reading `members`, since that array also holds applications still
 * waiting.
 */
const membership = (union: Union, { company }: Session) =>
  membersOf(union).find(member => member.company === company)

const unionsOf = (session: Session) => unions().filter(union => membership(union, session))

function joinedUnion(session: Session, request: ById) {
  const union = unionOf(request)
  if (!membership(union, session)) throw new Refusal('您不是该圈子的成员')
  return union
}

/**
 * Returns the stored union itself, so callers change it directly. The right is tested before the
 * lookup.
 */
function ownUnion(session: Session, request: ById) {
  requireAdministrator(session)
  const union = unionOf(request)
  if (union.owner !== session.company) throw new Refusal('仅圈子创建者可以操作')
  return union
}

/**
 * All refusals come before the union is added. With a `circlenum` of 2 and two unions owned, a
 * third is refused; joined unions do not count.
 */
function found(circlename: string, session: Session) {
  requireAdministrator(session)
  const { company } = session
  const owned = unions().filter(union => union.owner === company)
  if (owned.length >= company.circlenum) throw new Refusal('可创建的圈子数量已达上限')
  if (!circlename.trim()) throw new Refusal('请输入圈子名称')
  const union = newUnion(nextNumber(), circlename, company)
  unions().unshift(union)
  return union
}

/**
 * Leaves out the join settings, as the list of all unions is built on this too and must not carry
 * `joinpwd`; `circledetail` adds them for the owner.
 */
function profile(union: Union) {
  const { circlename, circlelogo, circledesc, createtime } = union
  return { circlename, circlelogo, circledesc, memberscount: membersOf(union).length, createtime }
}

const listed = (union: Union) => ({ circleid: union.circleid, ...profile(union) })

/**
 * `file` is taken off the session and called on its own, so it must work without `this`. The
 * auntie is not part of the result; `circletips` adds her name and card number itself.
 */
const listedTip = ({ createtime, comment, company, photos }: Tip, { file }: Session) => ({
  createtime,
  comment,
  shortname: company.shortname,
  imglist: photos.length ? photos.map(path => ({ url: file(path) })) : undefined,
})

export const endpoints: Endpoints<Session> = {
  'unioncircle/circlealllist': () => paged(unions().map(listed)),

  'unioncircle/circlelist': (_, session) =>
    paged(
      unionsOf(session).map(union => ({
        ...listed(union),
        isowner: Number(union.owner === session.company),
        jointime: membership(union, session)?.verifytime,
      })),
    ),

  'unioncircle/circledetail': (request: ById, session) => {
    const union = ownUnion(session, request)
    const { jointype, joinpwd, joinverify, auntietip } = union
    return { ...profile(union), jointype, joinpwd, joinverify, auntietip }
  },

  'unioncircle/circlesave': (
    { circleid, circlename = '', ...settings }: Settings & Partial<ById> & { circlename?: string },
    session,
  ) => {
    // Without a `circleid` a union is founded. For an existing one `circlename` is ignored, since
    // it is kept apart from `settings`.
    const union = circleid ? ownUnion(session, { circleid }) : found(circlename, session)
    Object.assign(union, settings)
    return { circleid: union.circleid }
  },

  'unioncircle/circlemembers': (request: ById & Paging & { status: number }, session) => {
    const { status } = request
    // Members may list members, but any other status, such as waiting applications, is shown to
    // the owner's administrators only.
    const open = status === memberStatuses.member ? joinedUnion : ownUnion
    const { members, owner } = open(session, request)
    // `filter` and `map` build a new array, so the `reverse` below leaves `members` in the order
    // of joining.
    const rows = members
      .filter(member => member.status === status)
      .map(({ company, ...member }) => ({
        ...member,
        companyname: company.companyname,
        isowner: Number(company === owner),
      }))
    // The newest application first; the owner leads the members.
    return paged(status === memberStatuses.waiting ? rows.reverse() : rows, request)
  },

  'unioncircle/memberjoin': (request: ById & { joinpwd?: string; comment?: string }, session) => {
    requireAdministrator(session)
    const { company } = session
    const union = unionOf(request)
    // A negative `circlenum` shuts the company out of unions; with 0 it can join but not found
    // one.
    if (company.circlenum < 0) throw new Refusal('公司未开通联盟圈')
    // Members are sorted out first, so that a row of this company found by the next check is an
    // application still waiting.
    if (membership(union, session)) throw new Refusal('您已经是该圈子的成员')
    if (union.members.some(member => member.company === company)) {
      throw new Refusal('您已提交过申请，请等待审核')
    }
    // Only a `jointype` of 1 asks for the password.
    if (union.jointype === 1 && request.joinpwd !== union.joinpwd) throw new Refusal('申请密码错误')
    // With `joinverify` the row waits and has a `verifytime` of 0; otherwise the company is a
    // member at once.
    union.members.push({
      memberid: nextNumber(),
      company,
      status: union.joinverify ? memberStatuses.waiting : memberStatuses.member,
      comment: request.comment ?? '',
      jointime: now(),
      verifytime: union.joinverify ? 0 : now(),
    })
    return {}
  },

  'unioncircle/memberverify': (request: ById & { memberid: number; status: number }, session) => {
    const { members } = ownUnion(session, request)
    // Only waiting rows match, so a second decision on the same application gets the message
    // below.
    const application = find(
      members,
      ({ memberid, status }) => memberid === request.memberid && status === memberStatuses.waiting,
      '该申请已被处理',
    )
    // Any status but member is a rejection. It removes the row, which lets the company apply
    // again.
    if (request.status === memberStatuses.member) {
      Object.assign(application, { status: request.status, verifytime: now() })
    } else remove(members, member => member === application)
    return {}
  },

  'unioncircle/memberdel': (request: ById & { memberid?: number }, session) => {
    requireAdministrator(session)
    // Without a `memberid` the company itself leaves, for which membership is enough; with one,
    // the owner expels somebody. `joinedUnion` does not ask for an administrator, hence the check
    // above.
    const isLeaving = request.memberid === undefined
    const { members, owner } = (isLeaving ? joinedUnion : ownUnion)(session, request)
    const gone = find(members, ({ company, memberid }) =>
      isLeaving ? company === session.company : memberid === request.memberid,
    )
    // Covers both ways, so the founder can neither leave nor be expelled.
    if (gone.company === owner) throw new Refusal('圈子创建者不能退出')
    remove(members, member => member === gone)
    return {}
  },

  'unioncircle/circletips': (request: ById, session) =>
    paged(
      tipsIn(joinedUnion(session, request)).map(tip => ({
        ...listedTip(tip, session),
        auntiename: tip.auntie.username,
        auntiecardid: tip.auntie.cardid.replace(/^(\d{6})\d{8}/, '$1********'),
      })),
    ),

  'unioncircle/checkusertips': (
    { cardid, username, showlist }: { cardid: string; username: string; showlist: number },
    session,
  ) => {
    // Searches every union the company belongs to. Card number and name must both match; upper
    // case matters because a card number can end in X.
    const tips = tipsIn(...unionsOf(session)).filter(
      ({ auntie }) =>
        auntie.cardid === cardid.trim().toUpperCase() && auntie.username === username.trim(),
    )
    // With `showlist` 0 the client learns only whether there are tips.
    return {
      tipstatus: Number(tips.length > 0),
      list: showlist ? tips.map(tip => listedTip(tip, session)) : undefined,
    }
  },
}
