import { showToast } from '#/common/navigation/toast'
import { callPhone } from '#/common/sharing/call-phone'

/** Calls the contact of an order. The service has no way to reveal that number where it hides it. */
export function callContact({ contactMobile }: { contactMobile?: string }) {
  if (contactMobile?.includes('*')) showToast('该号码已隐藏，无法拨打')
  else void callPhone(contactMobile)
}

export function contactText(contact: { contactName?: string; contactMobile?: string }) {
  return [contact.contactName, contact.contactMobile].filter(Boolean).join(' ') || '--'
}
