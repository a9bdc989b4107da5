import type { Party } from '#/domains/finances/save-booking'
import type { BookingValues } from '#/domains/finances/use-booking-choices'
import type { Auntie } from '#/models/aunties/auntie'
import type { Customer } from '#/models/customers/customer'
import { TargetType } from '#/models/money/subject'

export interface PayValues extends BookingValues {
  auntie: Auntie
  customer: Customer
  mobile: string
}

/** What hidden rows still hold is not sent. */
export function partyOf({ targetType, auntie, customer, mobile }: Partial<PayValues>): Party {
  if (targetType === TargetType.other) return {}
  const person =
    targetType === TargetType.auntie
      ? { auntieUnicode: auntie?.unicode }
      : { customerUnicode: customer?.unicode }
  return { ...person, mobile: mobile || undefined }
}
