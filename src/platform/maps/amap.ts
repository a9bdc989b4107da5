/*
 * Loads AMap's script and wraps it as a MapProvider, so that callers deal only in LatLng and
 * Place. Each lookup goes through ask, which turns AMap's callback into a promise with a time
 * limit; the two place searches also pass through places, which reshapes the hits. A map keeps two
 * flags in its closure: one tells the user's moves from the app's, the other keeps a late position
 * off a destroyed map.
 */
import AMapLoader from '@amap/amap-jsapi-loader'
import { TransportError } from '#/api/client/api-exceptions'
import type { LatLng } from '#/models/places/location-info'
import { isDark } from '#/platform/platform'
import type * as Wire from './amap-types'
import type { MapOptions, MapProvider, MapView, Paging, Place } from './map-provider'
import { currentPosition } from './position'

const nearbyMetres = 3000
const answerLimitMs = 10_000

export async function loadAMap(): Promise<MapProvider> {
  const amap = await loadScript()
  const geocoder = new amap.Geocoder()
  // Page and city are options of the PlaceSearch itself, so each search needs a new one, while the
  // geocoder is shared. Without a city nothing is spread in, and the search is not bound to one.
  const search = ({ page, limit }: Paging, city?: string) =>
    new amap.PlaceSearch({
      pageIndex: page,
      pageSize: limit,
      extensions: 'all',
      ...(city && { city, citylimit: true }),
    })

  return {
    createMap: (container, options) => createMap(amap, container, options),

    searchAround: (center, paging) =>
      places(done => search(paging).searchNearBy('', positionOf(center), nearbyMetres, done)),

    searchKeyword: (keyword, city, paging) =>
      places(done => search(paging, city).search(keyword, done)),

    async geocode(address) {
      // Both no_data and an empty list end as undefined; only an error or a missing answer
      // rejects.
      const result = await ask<Wire.GeocodeResult>(done => geocoder.getLocation(address, done))
      const first = result?.geocodes[0]
      return first && pointOf(first.location)
    },

    async cityAt(point) {
      const result = await ask<Wire.AddressResult>(done =>
        geocoder.getAddress(positionOf(point), done),
      )
      // The empty object keeps the destructuring from failing when there is no answer, so the
      // throw below is reached. With an empty city and the province 北京市, the find gives 北京市.
      const { city, province } = result?.regeocode.addressComponent ?? {}
      // The four municipalities have no city but themselves.
      const name = [city, province].find(name => name?.length)
      if (!name) throw new Error('AMap knows no city there')
      return name
    },
  }
}

async function loadScript(): Promise<Wire.AMap> {
  const { VITE_AMAP_KEY: key, VITE_AMAP_SECURITY_CODE: securityJsCode } = import.meta.env
  // AMap's script reads this from window, so it must be there before the loader runs.
  Object.assign(window, { _AMapSecurityConfig: { securityJsCode } })
  try {
    // The classes of these plugins exist on the loaded object only if they are named here.
    const plugins = ['AMap.PlaceSearch', 'AMap.Geocoder', 'AMap.CitySearch']
    return await AMapLoader.load({ key, version: '2.0', plugins })
  } catch {
    // It would give the same failure for the rest of the run.
    if ('reset' in AMapLoader && typeof AMapLoader.reset === 'function') AMapLoader.reset()
    throw new TransportError('other', '地图加载失败')
  }
}

function createMap(amap: Wire.AMap, container: HTMLElement, options: MapOptions): MapView {
  const map = new amap.Map(container, {
    zoom: options.zoom,
    center: options.center && positionOf(options.center),
    mapStyle: `amap://styles/${isDark() ? 'dark' : 'normal'}`,
    rotateEnable: false,
  })
  const center = () => pointOf(map.getCenter())
  let isDestroyed = false

  // AMap reports the end of every move, whoever made it.
  let isByUser = false
  // Only moveTo lowers the flag again, so after a drag every moveend is reported until the app
  // itself moves the map.
  for (const event of ['dragstart', 'zoomstart'] as const) {
    map.on(event, () => {
      isByUser = true
    })
  }
  map.on('moveend', () => {
    if (isByUser) options.onMoved(center())
  })

  return {
    center,
    moveTo(point, { animated }) {
      // Lowered before setCenter, so that the moveend which follows is not taken for the user's.
      isByUser = false
      map.setCenter(positionOf(point), !animated)
    },
    addMarker: point => map.add(new amap.Marker({ position: positionOf(point) })),
    async showMyLocation() {
      const point = await currentPosition()
      if (!point) return cityOfNetwork(amap)
      // The map may have been destroyed while the position was awaited; the caller still gets the
      // point.
      if (!isDestroyed) {
        const look = { strokeColor: '#f44336', fillColor: '#f44336', fillOpacity: 0.1, radius: 16 }
        map.add(new amap.CircleMarker({ center: positionOf(point), strokeWeight: 1, ...look }))
      }
      return point
    },
    destroy() {
      isDestroyed = true
      map.destroy()
    },
  }
}

/** The middle of the city from which the phone's network seems to come. */
async function cityOfNetwork(amap: Wire.AMap) {
  const search = new amap.CitySearch()
  // A failure or timeout becomes undefined, which showMyLocation may give when the city is
  // unknown.
  const city = await ask<Wire.CityResult>(done => search.getLocalCity(done)).catch(() => undefined)
  return city && pointOf(city.bounds.getCenter())
}

/** Gives nothing where nothing was found. Without a network AMap may never call back. */
function ask<Result>(call: (done: Wire.Callback<Result>) => void) {
  return new Promise<Result | undefined>((resolve, reject) => {
    // The timer is not cleared: a promise settles once, so a late reject does nothing, and neither
    // does an answer after the ten seconds.
    setTimeout(() => reject(new Error('AMap did not answer')), answerLimitMs)
    call((status, result) => {
      if (status === 'error') reject(new Error(`AMap: ${result}`))
      else resolve(status === 'complete' ? result : undefined)
    })
  })
}

async function places(call: (done: Wire.Callback<Wire.SearchResult>) => void): Promise<Place[]> {
  const pois = (await ask(call))?.poiList.pois ?? []
  return pois.flatMap(poi =>
    poi.location
      ? {
          id: poi.id,
          title: poi.name,
          address: String(poi.address),
          latLng: pointOf(poi.location),
          provinceName: poi.pname,
          provinceCode: poi.pcode,
          cityName: poi.cityname,
          districtName: poi.adname,
          districtCode: poi.adcode,
        }
      : [],
  )
}

/**
 * AMap wants the longitude first; swapping the two would put points elsewhere without any type
 * error.
 */
const positionOf = ({ longitude, latitude }: LatLng): Wire.Position => [longitude, latitude]
const pointOf = ({ lng, lat }: Wire.LngLat): LatLng => ({ latitude: lat, longitude: lng })
