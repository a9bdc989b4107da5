import { joined } from '#/base/texts'
import { showToast } from '#/common/navigation/toast'
import { callPhone } from '#/common/sharing/call-phone'

/** Whether the service has put stars into a number. */
const isHidden = (mobile: string | undefined) => !!mobile?.includes('*')

/** A number with stars is not sent back: the service takes it from the address. */
export const mobileToSend = (mobile: string | undefined) =>
  mobile && !isHidden(mobile) ? mobile : undefined

/** An address stands in for the number that its own stars hide, and for no other. */
export const hidesAnother = (mobile: string | undefined, address?: { contactMobile?: string }) =>
  isHidden(mobile) && mobile !== address?.contactMobile

/** Calls the contact of an order. The service has no way to reveal that number where it hides it. */
export function callContact({ contactMobile }: { contactMobile?: string }) {
  if (isHidden(contactMobile)) showToast('该号码已隐藏，无法拨打')
  else void callPhone(contactMobile)
}

export function contactText(contact: { contactName?: string; contactMobile?: string }) {
  return joined(' ', contact.contactName, contact.contactMobile) || '--'
}
