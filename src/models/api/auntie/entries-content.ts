import {
  flag,
  integer,
  type Kind,
  list,
  named,
  record,
  required,
  text,
  type ValueOf,
} from '#/base/records/record'
import { day } from '#/base/records/record-kinds'

const dayOrNone: Kind<Date> = {
  ...day,
  read: json => (json === '1971-01-01' ? undefined : day.read(json)),
}

/** A new entry has no `id`. */
const entryMembers = { unicode: required(text), id: integer }

export const DeleteEntryRequestContent = record({ ...entryMembers, status: flag })

const experienceMembers = {
  start: named('starttime', dayOrNone),
  end: named('endtime', dayOrNone),
  /** The code of a job. */
  jobCode: named('employ', text),
  comment: text,
}

/** Work and training have the same keys. */
const ExperienceItem = record({ id: required(integer), ...experienceMembers })
export type ExperienceItem = ValueOf<typeof ExperienceItem>

export const ExperiencesResponseContent = record({ list: list(ExperienceItem) })

export const SaveExperienceRequestContent = record({
  ...entryMembers,
  ...experienceMembers,
})

const familyMembers = {
  name: named('familyname', text),
  /** The code of a relationship. */
  relationshipCode: named('familytype', integer),
  mobile: text,
  company: text,
  title: text,
}

const FamilyMemberItem = record({ id: required(integer), ...familyMembers })
export type FamilyMemberItem = ValueOf<typeof FamilyMemberItem>

export const FamilyMembersResponseContent = record({ list: list(FamilyMemberItem) })

export const SaveFamilyMemberRequestContent = record({
  ...entryMembers,
  ...familyMembers,
})
