/*
 * Reads an auntie's record, in full or as a short summary for sharing, and saves it in three
 * sections: identity, job and profile. blankRecord defines which fields belong to a section; a
 * save starts from its blanks and lays the request over them, and the full view uses the same keys
 * to pick what to show. Lists are arrays in the record and comma-separated text in requests and
 * answers, so both directions convert them.
 */
import { ageOf } from '../../base/birthdays'
import { split } from '../../base/code-lists'
import { nextNumber } from '../../base/memory'
import { masked } from '../../base/mobile'
import { Refusal } from '../../base/refusal'
import { experienceLevel } from '../../data/aunties/auntie-background'
import { changeAuntie, nameStatus } from '../../data/aunties/auntie-changes'
import {
  type Auntie,
  auntieOf,
  auntieStatuses,
  aunties,
  blankRecord,
  newAuntie,
} from '../../data/aunties/aunties'
import { jobNames } from '../../data/orders/jobs'
import { areaName } from '../../data/reference/areas'
import { urgencies } from '../../data/register'
import type { ByCode, Endpoints, Session } from '../../endpoint'

/**
 * The unicode decides what a save does: with it an existing auntie is changed, without it a new
 * one is created.
 */
type Identity = Partial<ReturnType<typeof blankRecord.identity>> &
  Partial<Pick<Auntie, 'unicode' | 'mobile' | 'urgentmobile' | 'cardimg' | 'passportimg'>>

/** Lists travel as "3,7". */
type Sent<Section, Lists extends keyof Section> = ByCode &
  Partial<Omit<Section, Lists> & Record<Lists, string>>

type JobSection = ReturnType<typeof blankRecord.job> & Pick<Auntie, 'auntiestatus'>
type ProfileSection = ReturnType<typeof blankRecord.profile>

/** What the whole record and the short one both tell. */
const person = (auntie: Auntie, { file }: Session) => ({
  unicode: auntie.unicode,
  usercode: auntie.usercode,
  mobile: masked(auntie.mobile),
  urgentmobile: masked(auntie.urgentmobile),
  avatar: auntie.avatar,
  avatarshow: file(auntie.avatar),
  employ: auntie.employ.join(','),
  auntiestatus: auntie.auntiestatus,
})

/**
 * Later spreads win, so the order counts: first the plain section fields, then person() with its
 * masked phone numbers, then the fields that need converting, such as experience, which leaves as
 * a level and not as the stored number of years.
 */
function details(auntie: Auntie, session: Session) {
  const { identity, job, profile } = blankRecord
  const keys = Object.keys({ ...identity(), ...job(), ...profile() })
  // Only keys found in a blank section pass, so internal fields such as the log or the creator
  // stay out unless they are named below. An array [3, 7] becomes "3,7".
  const sections = Object.entries(auntie)
    .filter(([key]) => keys.includes(key))
    .map(([key, value]) => [key, Array.isArray(value) ? value.join(',') : value])
  return {
    ...Object.fromEntries(sections),
    ...person(auntie, session),
    // Nobody has been asked for hers before her jobs are known.
    experience: auntie.employ.length ? experienceLevel(auntie.experience) : undefined,
    cardidstatus: auntie.cardidstatus,
    cardimg: auntie.cardimg,
    cardimgshow: session.file(auntie.cardimg),
    passportimg: auntie.passportimg,
    passportimgshow: session.file(auntie.passportimg),
    imglist: auntie.photos.map(({ id, url, imgtype }) => ({
      id,
      url: session.file(url),
      thumburl: session.file(url),
      imgtype,
    })),
    createtime: auntie.createtime,
  }
}

function simpleDetails(auntie: Auntie, session: Session) {
  const { username, cardid, experience, introduce, sex, urgentstatus, showmobile } = auntie
  const names = jobNames(session, auntie.employ)
  const age = ageOf(auntie.birthday)
  const home = areaName(auntie.cardprovince)
  // Values that are 0, empty or undefined drop out here instead of leaving gaps. Age 45, home 四川
  // and 6 years give "45岁，四川，6年经验"; with 0 years the last part is missing.
  const facts = [age && `${age}岁`, home, experience && `${experience}年经验`].filter(Boolean)
  return {
    ...person(auntie, session),
    ...{ username, cardid, experience, introduce, sex, urgentstatus, showmobile, age },
    employname: names.join(','),
    cardprovincename: home,
    cardcityname: areaName(auntie.cardcity),
    urgentstatusname: urgencies.get(urgentstatus),
    favorite: Number(auntie.favorites.includes(session.user.unicode)),
    sharetitle: [`${username}的简历`, ...names.slice(0, 2)].join(' · '),
    sharecontent: facts.join('，'),
    shareIntroduction: [[username, ...facts].join('，'), names.join('、'), introduce]
      .filter(Boolean)
      .join('\n'),
  }
}

/** A save replaces its section: what it leaves out is emptied, but for phones, pictures and status. */
export const endpoints: Endpoints<Session> = {
  'auntie/detail': (request: ByCode, session) =>
    details(auntieOf(session, request.unicode), session),

  'auntie/simpledetail': (request: ByCode, session) =>
    simpleDetails(auntieOf(session, request.unicode), session),

  'auntie/checknameidcard': (request: { cardid: string; username: string }, session) => ({
    cardidstatus: nameStatus(request.cardid.trim(), request.username, session),
  }),

  'auntie/savecardinfo': ({ unicode, ...sent }: Identity, session) => {
    // The unicode was split off above, so it is not among the changes and cannot replace the code
    // of a new auntie.
    const identity = { ...blankRecord.identity(), ...sent }
    const { cardid, username } = identity
    if (!username.trim()) throw new Refusal('请输入阿姨姓名')
    // cardidstatus comes after the spread, so it is worked out from the name and card number being
    // saved, whatever the request says.
    const changes = {
      ...identity,
      cardidstatus: nameStatus(cardid, username, session),
    }
    if (unicode) {
      changeAuntie(auntieOf(session, unicode), changes, '修改身份信息', session)
      return { unicode }
    }
    // The changes are laid over the new auntie's defaults, and the merged object is the one that
    // joins the collection.
    const auntie = { ...newAuntie(`Y${nextNumber()}`, session.user), ...changes }
    aunties(session).push(auntie)
    return { unicode: auntie.unicode }
  },

  'auntie/savehrinfo': (
    request: Sent<JobSection, 'employ' | 'skill' | 'livetype' | 'certificates'>,
    session,
  ) => {
    const auntie = auntieOf(session, request.unicode)
    // In this request experience is a level, as details() sends it, not a number of years. A
    // missing status means that the current one stays.
    const { experience: level = 0, auntiestatus = auntie.auntiestatus } = request
    // Sending back an unchanged level must not overwrite the more exact years. If 7 years fell
    // into level 5, a returned 5 would keep the 7, while any other level would be stored as the
    // new value.
    const isSameLevel = level === experienceLevel(auntie.experience)
    // The parsed lists follow the request in the spread, otherwise its comma-separated strings
    // would end up in the record. The reason for a ban survives only while the status is banned.
    const changes = {
      ...blankRecord.job(),
      ...request,
      employ: split(request.employ),
      skill: split(request.skill),
      livetype: split(request.livetype).map(Number),
      certificates: split(request.certificates).map(Number),
      experience: isSameLevel ? auntie.experience : level,
      blackreson: auntiestatus === auntieStatuses.banned ? auntie.blackreson : '',
    }
    changeAuntie(auntie, changes, '修改求职信息', session)
    return { unicode: auntie.unicode }
  },

  'auntie/savepersoninfo': (
    request: Sent<ProfileSection, 'language' | 'geolng' | 'geolat'>,
    session,
  ) => {
    // An empty or missing coordinate becomes undefined, because Number('') is 0 and would pass for
    // a real position. The text "0" is not empty and still gives 0.
    const changes = {
      ...blankRecord.profile(),
      ...request,
      language: split(request.language).map(Number),
      geolng: request.geolng ? Number(request.geolng) : undefined,
      geolat: request.geolat ? Number(request.geolat) : undefined,
    }
    changeAuntie(auntieOf(session, request.unicode), changes, '修改个人资料', session)
    return { unicode: request.unicode }
  },
}
