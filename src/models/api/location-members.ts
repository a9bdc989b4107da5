import { integer, text } from '#/base/record'
import { numericText } from '#/base/record-kinds'

/** The keys under which most records hold a place: see `locationOf` and `locationFields`. */
export const locationMembers = {
  provinceid: integer,
  cityid: integer,
  areaid: integer,
  address: text,
  geolng: numericText,
  geolat: numericText,
}
