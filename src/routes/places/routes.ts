import type { RouteTable } from '#/common/navigation/route-types'
import type { LatLng, LocationInfo } from '#/models/places/location-info'

declare module '#/common/navigation/route-types' {
  interface Routes {
    /** Lets the user pick a place on the map, which starts at the given one. */
    '/location/pick': Route<{ location?: LocationInfo }, LocationInfo>
    /** Shows a point on the map. */
    '/location/view': Route<{ latLng?: LatLng }>
  }
}

export const routes = {
  '/location/pick': () => import('./location-picker').then(m => m.LocationPickerRoute),
  '/location/view': () => import('./location-viewer').then(m => m.LocationViewer),
} satisfies Partial<RouteTable>
