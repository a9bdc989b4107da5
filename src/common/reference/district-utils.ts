import { baseinfoApi } from '#/api/baseinfo-api'
import { mapOf } from '#/base/records/record'
import { under } from '#/base/records/record-kinds'
import { DistrictList } from '#/models/api/baseinfo/districts-content'
import type { District } from '#/models/places/district'
import { CachedLists } from './cached-lists'

const countries = -2

const levels = new CachedLists(
  async (parentId: number) => ({
    [parentId]: (await baseinfoApi.districts({ parentId })).list ?? [],
  }),
  {
    isPublic: true,
    stored: { key: 'district_cache', kind: under('districts', mapOf(DistrictList)) },
  },
)

/** The areas of the country, level by level. They belong to no company, and stay when it changes. */
export const districtUtils = {
  /** The areas within another one; the provinces without it. */
  getDistricts: async (parentId = 0): Promise<District[]> =>
    (await levels.get(parentId)).map(area => ({ ...area, parentId })),

  countries: () => districtUtils.getDistricts(countries),

  clearCache: () => levels.clear(),
}
