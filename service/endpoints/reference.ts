/*
 * Serves the reference data that forms choose from: areas, skills, tags and sources. Areas are
 * fixed and searched by parent, card number or name, while skills, tags and sources are lists kept
 * per session object and can grow. Adding goes through findOrAdd, so sending an existing name
 * again answers with the code it already has. What is added here gets sysdata 0, which is what
 * allows a skill to be deleted later.
 */
import { nextNumber } from '../base/memory'
import { paged } from '../base/paging'
import { Refusal } from '../base/refusal'
import { find, findOrAdd, remove } from '../base/rows'
import { sources, tags } from '../data/customers/customer-marks'
import { areaOfCard, areas } from '../data/reference/areas'
import { basics } from '../data/reference/basics'
import { skills } from '../data/reference/skills'
import type { Caller, Endpoints, Session } from '../endpoint'

/**
 * Typed for a Caller and not a Session, so nothing here may depend on a session's data.
 */
export const openEndpoints: Endpoints<Caller> = {
  'baseinfo/getarealist': ({ parentid }: { parentid: number }) => ({
    list: areas
      .filter(area => area.parentid === parentid)
      .map(({ id, name, type }) => ({ id, name, type })),
  }),
}

export const endpoints: Endpoints<Session> = {
  'baseinfo/index': () => basics,

  'baseinfo/getareabycardid': ({ cardid }: { cardid: string }) => {
    const area = areaOfCard(cardid)
    if (!area.provinceid) throw new Refusal('身份证号码不正确')
    return area
  },

  'baseinfo/getareaidbyname': ({ parentid, name }: { parentid?: number; name: string }) => {
    // The leading digits of an area id name its province: 330106 and 330000 both give 33.
    const province = (id: number) => Math.floor(id / 10000)
    // The same name can occur in several provinces, so parentid narrows the search to its own
    // province, at whatever level it lies. Without it the first area of that name is taken.
    const area = areas.find(
      area => area.name === name && (!parentid || province(area.id) === province(parentid)),
    )
    // An unknown name is answered with 0 and not refused.
    return { id: area?.id ?? 0 }
  },

  'baseinfo/skill': (_, session) => paged(skills(session)),

  'baseinfo/skilladd': (request: { skillname: string; groupcode?: string }, session) => {
    const { skillname, groupcode = '' } = request
    // Name and group together make a skill a duplicate, so the same name may exist once in each
    // group.
    const { skillcode } = findOrAdd(
      skills(session),
      skill => skill.skillname === skillname && skill.groupcode === groupcode,
      () => ({ skillcode: `S${nextNumber()}`, skillname, sortid: 0, sysdata: 0, groupcode }),
    )
    return { skillcode }
  },

  'baseinfo/skilldel': ({ code }: { code: string }, session) => {
    const isIt = (skill: { skillcode: string }) => skill.skillcode === code
    // The skill is looked up and checked before anything is removed, so a system skill stays in
    // the list.
    if (find(skills(session), isIt).sysdata) throw new Refusal('系统技能不能删除')
    remove(skills(session), isIt)
    return {}
  },

  'baseinfo/taglist': (_, session) => paged(tags(session)),

  'baseinfo/tagadd': ({ tagname }: { tagname: string }, session) => {
    const { code } = findOrAdd(
      tags(session),
      tag => tag.tagname === tagname,
      () => ({ code: String(nextNumber()), tagname, sysdata: 0 }),
    )
    return { code }
  },

  'baseinfo/sourcelist': (_, session) => paged(sources(session)),

  'baseinfo/sourceadd': ({ sourcename }: { sourcename: string }, session) => {
    const { sourcecode } = findOrAdd(
      sources(session),
      source => source.sourcename === sourcename,
      () => ({ sourcecode: String(nextNumber()), sourcename, sysdata: 0 }),
    )
    return { sourcecode }
  },
}
