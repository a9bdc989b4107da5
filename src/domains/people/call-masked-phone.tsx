import { baseinfoApi } from '#/api/baseinfo-api'
import { useNotifier } from '#/base/state/use-notifier'
import { isWhiteSpaceOrNull } from '#/base/texts'
import { callPhone } from '#/common/sharing/call-phone'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { showBottomChoices } from '#/widgets/pickers/bottom-choices'
import { revealedPhones } from './revealed-phones'

/** A number as the service shows it, which may be with stars. */
export interface MaskedPhone {
  /** Whose it is, and which of theirs: `customer C1 urgent`. */
  id: string
  mobile?: string
  /** Asks for the full number. The service counts each time. */
  reveal: () => Promise<{ phone?: string }>
}

export interface PhoneChoice extends MaskedPhone {
  label: string
  isEmergency?: boolean
}

/** Dials a number once it is known in full. After a failure nobody is dialled. */
export async function callMaskedPhone({ id, mobile, reveal }: MaskedPhone) {
  const known = revealedPhones.full(id, mobile)
  if (!isWhiteSpaceOrNull(known) && !known.includes('*')) return callPhone(known)
  const phone = (await runWithOverlay('加载中...', reveal()))?.phone?.trim()
  if (!phone) return
  revealedPhones.keep(id, phone)
  await callPhone(phone)
}

/** Asks which number is to be dialled, if there are several. */
export async function callOneOf(choices: readonly PhoneChoice[]) {
  const choice =
    choices.length > 1
      ? await showBottomChoices(choices, ({ label, isEmergency }) => (
          <span className={isEmergency ? 'text-danger' : ''}>{label}</span>
        ))
      : choices[0]
  if (choice) await callMaskedPhone(choice)
}

interface Person {
  unicode: string
  mobile?: string
  emergencyMobile?: string
}

const people = {
  auntie: { label: '拨打阿姨电话', view: baseinfoApi.viewAuntiePhone },
  customer: { label: '拨打客户电话', view: baseinfoApi.viewCustomerPhone },
}

/** A person's own number and, where there is one, that for emergencies. */
export function phonesOf(
  kind: keyof typeof people,
  { unicode, mobile, emergencyMobile }: Person,
): PhoneChoice[] {
  const { label, view } = people[kind]
  const id = `${kind} ${unicode}`
  const own = { id, label, mobile, reveal: () => view(unicode) }
  if (isWhiteSpaceOrNull(emergencyMobile)) return [own]
  return [
    own,
    {
      id: `${id} urgent`,
      label: '拨打紧急电话',
      isEmergency: true,
      mobile: emergencyMobile,
      reveal: () => view(unicode, true),
    },
  ]
}

/** What was just saved takes the place of what had been revealed, also where both look the same with stars. */
export function keepTypedPhones(
  kind: keyof typeof people,
  { unicode, mobile, emergencyMobile }: Person,
) {
  const id = `${kind} ${unicode}`
  if (mobile) revealedPhones.keep(id, mobile)
  if (emergencyMobile) revealedPhones.keep(`${id} urgent`, emergencyMobile)
}

export const callCustomer = (customer: Person) => callOneOf(phonesOf('customer', customer))

/** A customer's own number as it is shown: in full once it has been revealed. */
export function useCustomerPhone({ unicode, mobile }: Person) {
  return useNotifier(revealedPhones, phones => phones.full(`customer ${unicode}`, mobile))
}
