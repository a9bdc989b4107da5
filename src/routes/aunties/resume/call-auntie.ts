import { baseinfoApi } from '#/api/baseinfo-api'
import { isWhiteSpaceOrNull } from '#/base/texts'
import { callOneOf, type PhoneChoice, phonesOf } from '#/domains/people/call-masked-phone'
import type { ResumeAuntie } from './load-auntie'

/** Dials her, her emergency number or one of her family. */
export function callAuntie(auntie: ResumeAuntie) {
  const { unicode, family } = auntie
  const relatives = family
    .filter(({ mobile }) => !isWhiteSpaceOrNull(mobile))
    .map(
      ({ id, name = '', relationship, mobile }): PhoneChoice => ({
        label: `拨打${relationship?.name ?? '未知'}${name}的电话`,
        id: `family ${id}`,
        mobile,
        reveal: () => baseinfoApi.viewAuntieFamilyPhone(unicode, id),
      }),
    )
  return callOneOf([...phonesOf('auntie', auntie), ...relatives])
}
