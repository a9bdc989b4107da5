/*
 * Serves the identity card reader from one fixed number and name; the birth date and area are
 * derived from that number, while sex, nation and address are constants.
 */
import { Refusal } from '../../base/refusal'
import { scanned } from '../../data/aunties/unions'
import { areaOfCard } from '../../data/reference/areas'
import type { Endpoints, Session } from '../../endpoint'

const { cardid, username } = scanned

export const endpoints: Endpoints<Session> = {
  /** Sees the same card in every picture. */
  'ai/ocr': ({ imageurl }: { imageurl?: string }) => {
    if (!imageurl) throw new Refusal('请上传身份证照片')
    // Characters 6 to 13 of the number are the birth date, as YYYYMMDD.
    return {
      cardid,
      name: username,
      birth: cardid.slice(6, 14),
      nationcode: 0,
      nation: '汉',
      sexcode: 2,
      sex: '女',
      address: '四川省德阳市中江县凯江镇人民路18号',
      ...areaOfCard(cardid),
    }
  },
}
