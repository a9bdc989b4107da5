import { Media } from '#/common/uploads/media'
import type { StaffInfoResponseContent } from '#/models/api/company/staff-content'
import { StaffRole } from '#/models/company/staff-role'
import type { Store } from '#/models/company/store'
import { StaffStatus } from '#/models/values/statuses'

export interface StaffValues
  extends Omit<StaffInfoResponseContent, 'avatar' | 'qrcode' | 'storeId'> {
  password?: string
  avatar?: Media
  qrcode?: Media
  store?: Store
}

export function firstValues(
  member: StaffInfoResponseContent | undefined,
  isWorker: boolean,
  stores: readonly Store[],
): StaffValues {
  if (!member) {
    const role = isWorker ? StaffRole.worker : StaffRole.normal
    return { store: stores[0], role, status: StaffStatus.enabled }
  }
  const { avatar, qrcode, storeId, ...values } = member
  return {
    ...values,
    avatar: Media.stored(avatar),
    qrcode: Media.stored(qrcode),
    store: storeId === undefined ? stores[0] : storeOf(storeId, stores),
  }
}

/** One that a colleague has just opened is not among those that the app knows. */
const storeOf = (id: number, stores: readonly Store[]): Store =>
  stores.find(store => store.id === id) ?? { id, name: `#${id}` }

export function requestOf(
  { password, avatar, qrcode, store, ...values }: StaffValues,
  isWorker: boolean,
) {
  return {
    ...values,
    // The sign-in cuts blanks at both ends: with one there it would never work.
    password: password?.trim() || undefined,
    avatar: avatar?.remotePath,
    storeId: store?.id,
    // Workers look at no phone numbers, and hand out no code of their own.
    qrcode: isWorker ? undefined : qrcode?.remotePath,
    ...(isWorker && { auntiePhoneMaximum: 0, customerPhoneMaximum: 0 }),
  }
}
