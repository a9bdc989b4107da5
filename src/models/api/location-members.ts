import { integer, text } from '#/base/records/record'
import { numericText } from '#/base/records/record-kinds'

/** The keys under which most records hold a place: see `locationOf` and `locationFields`. */
export const locationMembers = {
  provinceid: integer,
  cityid: integer,
  areaid: integer,
  address: text,
  geolng: numericText,
  geolat: numericText,
}
