import { plainNumber } from '#/base/texts'
import { isNative } from '#/platform/platform'
import { standIn } from '#/platform/stand-in'

interface Contact {
  fullName?: string
  phoneNumber?: string
}

/** Lets the user pick one of the phone's contacts. Fails when the app may not read them. */
export async function pickContact(): Promise<Contact | undefined> {
  if (!isNative) return pickExample()
  const { Contacts } = await import('@capacitor-community/contacts')
  const { contacts: permission } = await Contacts.requestPermissions()
  // After a first refusal on Android, the picker would ask again at once.
  if (!['granted', 'limited'].includes(permission)) throw new Error('The contacts may not be read')
  const picked = await Contacts.pickContact({ projection: { name: true, phones: true } }).catch(
    // That is how the plugin tells of a picker that was left.
    () => undefined,
  )
  if (!picked) return undefined
  const { name, phones = [] } = picked.contact
  const phone = phones.find(({ type }) => type === 'mobile') ?? phones[0]
  return {
    fullName: name?.display ?? undefined,
    // Address books write "(023) 6300 0001".
    phoneNumber: phone?.number ? plainNumber(phone.number.replace(/[^\d+]/g, '')) : undefined,
  }
}

function pickExample() {
  const contact = { fullName: '李春梅', phoneNumber: '15400001234' }
  const shown = { title: contact.fullName, text: contact.phoneNumber }
  return standIn({ app: '通讯录', action: '选择联系人', isAnswer: true, ...shown }).then(
    () => contact,
    () => undefined,
  )
}
