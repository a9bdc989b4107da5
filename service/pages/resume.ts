/*
 * Puts together what the public page of an auntie shows. Codes are turned into names through the
 * reference lists, numbers of papers and phones are masked, and facts without a value drop out.
 * resume gathers it all and leaves wage, home, facts and comments to helpers, none of which
 * changes the record.
 */
import { ageOf } from '../base/birthdays'
import type { Owner } from '../base/memory'
import { masked } from '../base/mobile'
import type { Experience } from '../data/aunties/auntie-background'
import type { Auntie } from '../data/aunties/aunties'
import { jobNames } from '../data/orders/jobs'
import { areaName } from '../data/reference/areas'
import { basics } from '../data/reference/basics'
import { skills } from '../data/reference/skills'
import { resumeComments } from './comment-pages'

const nameOf = (list: keyof typeof basics, code?: number) =>
  basics[list].find(value => value.code === code)?.name

/**
 * A code that the list does not know becomes an empty array, which flatMap drops, so no gaps show
 * up in the result.
 */
const namesOf = (list: keyof typeof basics, codes: number[]) =>
  codes.flatMap(code => nameOf(list, code) ?? [])

/**
 * Looked up by position from 0, so the order is fixed: 0 is 鼠 and 11 is 猪. The same holds for the
 * signs below.
 */
const animals = [...'鼠牛虎兔龙蛇马羊猴鸡狗猪']
const signs = '摩羯 水瓶 双鱼 白羊 金牛 双子 巨蟹 狮子 处女 天秤 天蝎 射手'.split(' ')
const unlimited = 99_999_999

/**
 * From 5000 to 7000 gives "5000-7000", 5000 without a limit gives "5000以上", and an upper wage not
 * above the lower shows the lower alone. A hidden or negative wage, or one with neither bound, is
 * left to be agreed.
 */
function wage({ wagemin, wagemax, hidewage }: Auntie) {
  if (hidewage || wagemin < 0 || (!wagemin && wagemax >= unlimited)) return '面议'
  if (wagemax >= unlimited) return `${wagemin}以上`
  return wagemax > wagemin ? `${wagemin}-${wagemax}` : `${wagemin}`
}

/**
 * The set drops repeated names, so a city that bears the name of its province is written once.
 */
const place = (...ids: (number | undefined)[]) =>
  [...new Set(ids.map(id => areaName(id ?? 0)))].join('')

/** The district where she lives, never the street. */
const residence = ({ curprovince, curcity, curarea, curaddress }: Auntie) =>
  place(curprovince, curcity, curarea) || /^.+?[区县]|^.+?市/.exec(curaddress)?.[0]

/**
 * Keeps the first three characters and the last two, with a star for each one between: "E12345678"
 * becomes "E12****78".
 */
const starred = (number: string) =>
  number.replace(/^(.{3})(.+)(.{2})$/, (_, a, b, c) => a + '*'.repeat(b.length) + c)

function facts(auntie: Auntie) {
  // With -1 the lists give undefined, so the fact is left out; 0 would wrongly name the first
  // animal or sign.
  const { heightcm, weightkg, yearbirth = -1, constellation = -1 } = auntie
  // A set idtype means a passport with its country; otherwise the identity card's facts are shown.
  // The two groups never appear together.
  const papers = auntie.idtype
    ? { 国籍: areaName(auntie.countryid), 护照: starred(auntie.passportid) }
    : {
        民族: nameOf('nation', auntie.nation),
        户口: auntie.ruraltype ? '农村户口' : '城镇户口',
        身份证: starred(auntie.cardid),
      }
  // A height, weight or count of 0 stays 0 here instead of becoming "0cm", so resume can filter it
  // out with the other empty values.
  return {
    性别: auntie.sex === 1 ? '男' : '女',
    学历: nameOf('school', auntie.school),
    属相: animals[yearbirth],
    星座: signs[constellation]?.concat('座'),
    身高: heightcm && `${heightcm}cm`,
    体重: weightkg && `${weightkg}kg`,
    婚姻: nameOf('merray', auntie.marital),
    血型: nameOf('bloodtype', auntie.bloodtype),
    ...papers,
    电话: masked(auntie.mobile),
    现居: residence(auntie),
    语言: namesOf('languageinfo', auntie.language).join('、'),
    签证: auntie.visa,
    照顾产妇: auntie.childrennum && `${auntie.childrennum}位`,
  }
}

/**
 * What anybody with the link may read of an auntie. Whole numbers, her address, the agency's
 * remark and the photos that are for the agency alone are not among it.
 */
export function resume(auntie: Auntie, owner: Owner) {
  // The newest entry comes first. The dates are compared as text, and an entry without a start
  // counts as empty text and goes to the end. Sorting works on the mapped copy, so the auntie's
  // own list keeps its order.
  const history = (entries: Experience[]) =>
    entries
      .map(({ starttime = '', endtime, employ = '', comment }) => {
        const [job] = jobNames(owner, [employ])
        return { from: starttime, to: endtime, job, comment }
      })
      .sort((a, b) => b.from.localeCompare(a.from))
  // Type 1 holds the certificates and type 0 the open photos; a photo of another type is asked for
  // nowhere in the result and so stays inside.
  const photos = (type: number) =>
    auntie.photos.flatMap(({ url, imgtype }) => (imgtype === type ? url : []))

  return {
    code: auntie.usercode,
    name: auntie.username,
    picture: auntie.avatar,
    isVerified: auntie.cardidstatus === 1,
    age: ageOf(auntie.birthday),
    home: auntie.idtype ? auntie.passportnativeplace : place(auntie.cardprovince, auntie.cardcity),
    years: auntie.experience,
    wage: wage(auntie),
    liveIn: namesOf('livetype', auntie.livetype),
    jobs: jobNames(owner, auntie.employ),
    introduction: auntie.introduce,
    facts: Object.entries(facts(auntie)).filter(([, value]) => value),
    skills: skills(owner).flatMap(skill =>
      auntie.skill.includes(skill.skillcode) ? skill.skillname : [],
    ),
    certificates: namesOf('certinfo', auntie.certificates),
    certificatePhotos: photos(1),
    photos: photos(0),
    work: history(auntie.work),
    training: history(auntie.training),
    comments: resumeComments(auntie, owner),
    tips: owner.company.auntietips,
    familyText: auntie.familymembers,
    family: auntie.family.map(({ familytype, company, title }) => [
      nameOf('familytype', familytype) ?? '家人',
      [company, title].filter(Boolean).join(' '),
    ]),
  }
}
