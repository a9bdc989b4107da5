import { flag, integer, list, record, text } from '#/base/records/record'
import { codes } from '#/base/records/record-kinds'

export const SkillList = list(
  record({
    skillcode: text,
    skillname: text,
    sortid: integer,
    sysdata: flag,
    /** The jobs that it belongs to, or "*". */
    groupcode: codes,
  }),
)

export const SkillsResponseContent = record({ list: SkillList })

export const NewSkillRequestContent = record({ skillname: text, groupcode: codes })

export const NewSkillResponseContent = record({ skillcode: text })

export const DeleteSkillRequestContent = record({ code: text })
