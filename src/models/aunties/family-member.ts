/*
 * Turns a relative as the service lists them into one with a whole relationship, and writes a
 * relative as one line.
 */
import { joined, withAside } from '#/base/texts'
import type { FamilyMemberItem } from '#/models/api/auntie/entries-content'
import { withCode } from '#/models/values/codes'
import type { Relationship } from '#/models/values/reference-values'

/** A relative of an auntie. */
export interface FamilyMember {
  readonly id: number
  readonly name?: string
  readonly relationship?: Relationship
  readonly company?: string
  readonly title?: string
}

export function toFamilyMember(
  { id, name, relationshipCode, company, title }: FamilyMemberItem,
  relationships: readonly Relationship[] | undefined,
): FamilyMember {
  const known = withCode(relationships, relationshipCode)
  // A code that is not found, also because the list is not there yet, is kept under the name 未知.
  // Without a code there is nothing to keep.
  const unknown =
    relationshipCode === undefined ? undefined : { code: relationshipCode, name: '未知' }
  return { id, name, relationship: known ?? unknown, company, title }
}

/** "王建国(丈夫) | 长安汽车 | 技工" */
export function familyMemberText({ name, relationship, company, title }: FamilyMember) {
  // An empty name becomes '--' too, because of `||`.
  return joined(' | ', withAside(name || '--', relationship?.name ?? '未知'), company, title)
}
