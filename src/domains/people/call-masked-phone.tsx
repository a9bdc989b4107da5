import { baseinfoApi } from '#/api/baseinfo-api'
import { isWhiteSpaceOrNull } from '#/base/texts'
import { callPhone } from '#/common/sharing/call-phone'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { showBottomChoices } from '#/widgets/pickers/bottom-choices'

/** A number as the service shows it, which may be with stars. */
export interface MaskedPhone {
  mobile?: string
  /** Asks for the full number. The service counts each time. */
  reveal: () => Promise<{ phone?: string }>
  /** Stores the full number in place of the masked one, so that the next call need not ask. */
  keep: (mobile: string) => void
}

export interface PhoneChoice extends MaskedPhone {
  label: string
  isEmergency?: boolean
}

/** Dials a number once it is known in full. After a failure the masked one stays, and nobody is dialled. */
export async function callMaskedPhone({ mobile, reveal, keep }: MaskedPhone) {
  if (!isWhiteSpaceOrNull(mobile) && !mobile?.includes('*')) return callPhone(mobile)
  const phone = (await runWithOverlay('加载中...', reveal()))?.phone?.trim()
  if (!phone) return
  keep(phone)
  await callPhone(phone)
}

/** Asks which number is to be dialled, if there are several. */
export async function callOneOf(choices: readonly PhoneChoice[]) {
  const choice =
    choices.length > 1
      ? await showBottomChoices(
          choices.map((choice, id) => ({ ...choice, id })),
          ({ label, isEmergency }) => (
            <span className={isEmergency ? 'text-danger' : ''}>{label}</span>
          ),
        )
      : choices[0]
  if (choice) await callMaskedPhone(choice)
}

interface Numbers {
  mobile?: string
  emergencyMobile?: string
}

type Person = Numbers & { unicode: string }

const people = {
  auntie: { label: '拨打阿姨电话', view: baseinfoApi.viewAuntiePhone },
  customer: { label: '拨打客户电话', view: baseinfoApi.viewCustomerPhone },
}

/** A person's own number and, where there is one, that for emergencies. */
export function phonesOf(
  kind: keyof typeof people,
  { unicode, mobile, emergencyMobile }: Person,
  keep: (revealed: Numbers) => void,
): PhoneChoice[] {
  const { label, view } = people[kind]
  const own = {
    label,
    mobile,
    reveal: () => view(unicode),
    keep: (mobile: string) => keep({ mobile }),
  }
  if (isWhiteSpaceOrNull(emergencyMobile)) return [own]
  return [
    own,
    {
      label: '拨打紧急电话',
      isEmergency: true,
      mobile: emergencyMobile,
      reveal: () => view(unicode, true),
      keep: emergencyMobile => keep({ emergencyMobile }),
    },
  ]
}

/** `callCustomer(customer, revealed => list.changeRow(customer.unicode, row => ({ ...row, ...revealed })))` */
export function callCustomer(customer: Person, keep: (revealed: Numbers) => void) {
  return callOneOf(phonesOf('customer', customer, keep))
}
