/*
 * Describes the bodies for listing, adding and deleting skills. Adding sends a name and jobs and
 * gets back the code, which is what a deletion then names.
 */
import { flag, integer, list, named, record, text } from '#/base/records/record'
import { codes } from '#/base/records/record-kinds'

export const SkillList = list(
  record({
    code: named('skillcode', text),
    name: named('skillname', text),
    sortId: named('sortid', integer),
    systemCode: named('sysdata', flag),
    /** The jobs that it belongs to, or "*". */
    jobs: named('groupcode', codes),
  }),
)

export const SkillsResponseContent = record({ list: SkillList })

export const NewSkillRequestContent = record({
  name: named('skillname', text),
  jobs: named('groupcode', codes),
})

export const NewSkillResponseContent = record({ code: named('skillcode', text) })

/**
 * The key is plain `code` here, although the list and the answer to a new skill carry it as
 * `skillcode`.
 */
export const DeleteSkillRequestContent = record({ code: text })
