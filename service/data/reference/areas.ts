import { areaList } from '@vant/area-data'

/** Provinces lie under 0, countries under -2; a district's id begins with that of its city. */
export type Area = { id: number; parentid: number; name: string; type: number }

const northern = /^(1[1-5]|2[1-3]|37|41|6[1-5])/

const level = (names: Record<string, string>, parentOf: (id: number) => number): Area[] =>
  Object.entries(names).map(([id, name]) => ({
    id: Number(id),
    parentid: parentOf(Number(id)),
    name,
    type: northern.test(id) ? 1 : 0,
  }))

const countries =
  '中国 菲律宾 印度尼西亚 泰国 越南 缅甸 老挝 柬埔寨 马来西亚 新加坡 斯里兰卡 尼泊尔 印度 孟加拉国 巴基斯坦 日本 韩国 蒙古 俄罗斯 乌克兰 哈萨克斯坦 英国 法国 德国 意大利 西班牙 美国 加拿大 墨西哥 巴西 澳大利亚 新西兰 南非 肯尼亚 埃及'

export const areas: Area[] = [
  ...level(areaList.province_list, () => 0),
  ...level(areaList.city_list, id => Math.floor(id / 10000) * 10000),
  ...level(areaList.county_list, id => Math.floor(id / 100) * 100),
  ...countries.split(' ').map((name, index) => ({ id: 4744 + index, parentid: -2, name, type: 0 })),
]

const byId = new Map(areas.map(area => [area.id, area]))

export const areaName = (id: number) => byId.get(id)?.name ?? ''

/** What the first six digits of an identity card say; districts that no longer exist are left out. */
export function areaOfCard(cardid: string) {
  const [province, city, district] = [2, 4, 6].map(length =>
    byId.get(Number(cardid.slice(0, length).padEnd(6, '0'))),
  )
  return {
    provinceid: province?.id,
    provincename: province?.name,
    cityid: city?.id,
    cityname: city?.name,
    areaid: district?.id,
    areaname: district?.name,
  }
}
