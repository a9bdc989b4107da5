/*
 * Invents who looked up which phone number, and counts a viewer's look-ups since midnight. The
 * count takes rows, so looking at the same person twice counts twice. Viewers are matched as
 * objects, so the caller must pass the user from the staff list, not a copy.
 */
import { companyCollection, type Owner } from '../../base/memory'
import { random } from '../../base/random'
import { day, midnight, officeTimeAgo } from '../../base/time'
import { aunties } from '../aunties/aunties'
import { customers } from '../customers/customers'
import { officeStaff, type User } from './staff'

export type PhoneView = {
  /** 0 an auntie's number, 1 a customer's. */
  viewtype: number
  person: { unicode: string; usercode: string; username: string }
  viewer: User
  createtime: number
}

/** Who looked at whose phone number, newest first. */
export const phoneViews = companyCollection<PhoneView[]>(owner => {
  const faker = random(7)
  // The order matters, as `viewtype` is the index into this: 0 aunties, 1 customers.
  const people = [aunties(owner), customers(owner)]
  // faker's arrayElement throws on an empty list, so an agency without customers stops here.
  if (!people[1]?.length) return []
  return Array.from({ length: 90 }, (_, index) => {
    const viewtype = faker.number.int(1)
    return {
      viewtype,
      person: faker.helpers.arrayElement<PhoneView['person']>(people[viewtype] ?? []),
      viewer: faker.helpers.arrayElement(officeStaff(owner)),
      createtime: officeTimeAgo(Math.floor((index + 0.5) * 0.35 * day)),
    }
  })
})

/** What counts against the viewer's daily quota. */
export const viewedToday = (owner: Owner, viewer: User, viewtype: number) =>
  phoneViews(owner).filter(
    view => view.viewtype === viewtype && view.viewer === viewer && view.createtime >= midnight(),
  ).length
