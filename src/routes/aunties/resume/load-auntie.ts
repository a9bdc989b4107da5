import { auntieApi } from '#/api/auntie-api'
import { basicsUtils } from '#/common/reference/basics-utils'
import { withLists } from '#/common/reference/with-lists'
import type { Auntie } from '#/models/aunties/auntie'
import { type FamilyMember, toFamilyMember } from '#/models/aunties/family-member'

/** What the bars around her resume need of her. */
export interface ResumeAuntie extends Auntie {
  /** Whether she is shown on the company's micro-site. */
  readonly isShowcased?: boolean
  readonly family: readonly (FamilyMember & { readonly mobile?: string })[]
}

export interface AuntieProps {
  auntie: ResumeAuntie
  /** Takes over what is known at once, without asking the service. */
  onChanged: (changed: Partial<ResumeAuntie>) => void
}

export async function loadAuntie(unicode: string, show: (draft: ResumeAuntie) => void) {
  const { list: family = [] } = await auntieApi.familyMembers({ unicode })
  const details = await auntieApi.simpleDetails({ unicode })
  return withLists(
    { relationships: basicsUtils.relationships },
    ({ relationships }) => ({
      ...details,
      unicode: details.unicode || unicode,
      family: family.map(item => ({ ...toFamilyMember(item, relationships), mobile: item.mobile })),
    }),
    show,
  )
}
