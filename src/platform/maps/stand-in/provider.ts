import type { MapProvider, Paging } from '#/platform/maps/map-provider'
import { areas, homeArea } from './areas'
import { areaAt, placesAround, pointOf } from './city'
import { createDrawnMap } from './drawn-map'

const pageOf = <T>(all: T[], { page, limit }: Paging) => all.slice((page - 1) * limit, page * limit)

/** Needs no key and no network: an invented city, wherever the map is moved to. */
export const standInProvider: MapProvider = {
  createMap: createDrawnMap,

  searchAround: async (center, paging) => pageOf(placesAround(pointOf(center), 500), paging),

  async searchKeyword(keyword, city, paging) {
    const found = areas
      .filter(area => area.cityName === (city ?? homeArea.cityName))
      .flatMap(area => placesAround(pointOf(area.latLng), 800))
      .filter(place => `${place.districtName}${place.address}${place.title}`.includes(keyword))
    return pageOf(found, paging)
  },

  /** A city that is not drawn is taken for the capital of its province. */
  geocode: async address => areas.find(area => address.includes(area.provinceName))?.latLng,

  cityAt: async point => areaAt(pointOf(point)).cityName,
}
