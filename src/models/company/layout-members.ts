import { flag, integer, type Kind, named, orNull, text } from '#/base/records/record'

/** 1 is the cleaning layout, 0 the nursing layout. Others read as what comes nearest. */
const homeTemplate: Kind<number> = {
  ...integer,
  read: json => Number((integer.read(json) ?? 0) > 0),
}

/** Which parts of the app a company uses, and what it calls them. */
export const layoutMembers = {
  homeTemplate: named('apptpl', homeTemplate),
  hasAunties: named('auntiemodel', flag),
  auntiesName: named('auntiemodelname', orNull(text)),
  hasOrders: named('ordermodel', flag),
  ordersName: named('ordermodelname', orNull(text)),
}

/** For a company that the service says nothing of. */
export const plainLayout = { homeTemplate: 0, hasAunties: true, hasOrders: true }
