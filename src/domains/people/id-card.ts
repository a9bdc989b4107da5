import { aiApi } from '#/api/ai-api'
import { baseinfoApi } from '#/api/baseinfo-api'
import { inRange, startOfDay, today, tryParse } from '#/base/dates/dates'
import { parseWhole } from '#/base/parse-number'
import type { ValueController } from '#/base/state/value-controller'
import { districtUtils } from '#/common/reference/district-utils'
import type { DistrictsPickerValue } from '#/models/places/district'
import { Gender } from '#/models/values/personal-values'
import { Nationality } from '#/models/values/reference-values'
import { fillLater, isBeingSaved } from '#/widgets/form/save-form'

const earliestBirthday = new Date(1900, 0, 1)

/** What the digits of an identity card tell, as far as they have been typed. */
export function readIdCardNo(typed: string) {
  const number = typed.trim()
  const birthday = tryParse(number.slice(6, 14))
  const genderDigit = parseWhole(number.slice(16, 17))
  return {
    // Nobody was born in 2975: a digit is wrong.
    birthday: birthday && inRange(birthday, earliestBirthday, today()) ? birthday : undefined,
    gender: genderDigit === undefined ? undefined : genderDigit % 2 ? Gender.male : Gender.female,
    isComplete: number.length === 18,
  }
}

interface AreaIds {
  provinceId?: number
  cityId?: number
}

/** The areas of these ids; nothing where the province is unknown. */
export async function findBirthplace({
  provinceId,
  cityId,
}: AreaIds): Promise<DistrictsPickerValue | undefined> {
  if (!provinceId) return undefined
  const province = (await districtUtils.getDistricts()).find(({ id }) => id === provinceId)
  if (!province) return undefined
  const cities = await districtUtils.getDistricts(provinceId)
  return { province, city: cities.find(({ id }) => id === cityId) }
}

interface Born {
  birthplaceProvinceId?: number
  birthplaceCityId?: number
}

/** Where the card of an auntie or a customer says that they were born. */
export const birthplaceOf = ({ birthplaceProvinceId, birthplaceCityId }: Born) =>
  findBirthplace({ provinceId: birthplaceProvinceId, cityId: birthplaceCityId })

interface BirthplaceRows {
  idcardNo: ValueController<string>
  birthplace: ValueController<DistrictsPickerValue>
}

/** A late answer gives way to another number, and to a place picked meanwhile. */
async function fillBirthplace(
  { idcardNo, birthplace }: BirthplaceRows,
  lookup: ReturnType<typeof findBirthplace>,
) {
  const [number, place] = [idcardNo.value, birthplace.value]
  const found = await lookup
  if (idcardNo.value === number && birthplace.value === place) birthplace.value = found
}

/** Fills in where the card of a complete number was issued. A save waits for it. */
export function lookUpBirthplace(rows: BirthplaceRows, number: string) {
  const asked = baseinfoApi.getDistrictByIDCard({ cardId: number.trim() })
  const filling = fillBirthplace(rows, asked.then(findBirthplace))
  fillLater(rows, filling)
  return filling
}

type IdCard = Awaited<ReturnType<typeof readPhoto>>

async function readPhoto(remotePath: string) {
  const card = await aiApi.ocrIDCardFace(remotePath)
  const { nationalityCode, nationalityName, provinceId, cityId } = card
  return {
    number: card.cardId,
    name: card.name,
    birthday: card.birthday && startOfDay(card.birthday),
    gender: Gender.parse(card.genderCode),
    nationality:
      nationalityCode === undefined
        ? undefined
        : Nationality.of(nationalityCode, nationalityName ?? ''),
    area: { provinceId, cityId },
  }
}

/**
 * Reads the uploaded photo of a card's front, which `fill` writes into the rows. A save waits for it,
 * but what was typed by then is saved as the user has seen it.
 */
export function fillFromPhoto(
  rows: BirthplaceRows,
  remotePath: string,
  fill: (card: IdCard) => void,
) {
  async function read() {
    const card = await readPhoto(remotePath)
    if (isBeingSaved(rows) && rows.idcardNo.value) return
    fill(card)
    await fillBirthplace(rows, findBirthplace(card.area))
  }
  fillLater(rows, read())
}
