import { useRef } from 'react'
import { useOnOpen } from '#/base/use-on-open'
import type { LatLng } from '#/models/places/location-info'
import type { MapProvider, MapView } from '#/platform/maps/map-provider'

interface MapAreaProps {
  provider: MapProvider
  /** Gets a marker, and the map starts there. Without it the map goes to where the phone is. */
  point?: LatLng
  /** The map stands at its starting point. */
  onReady?: (map: MapView) => void
  onMoved?: (center: LatLng) => void
  className: string
}

/** A map with the phone's position on it. It keeps the properties that it was opened with. */
export function MapArea({ provider, point, onReady, onMoved, className }: MapAreaProps) {
  const container = useRef<HTMLDivElement>(null)

  useOnOpen(() => {
    if (!container.current) return
    let isUntouched = true
    let isOpen = true
    const map = provider.createMap(container.current, {
      zoom: 17,
      center: point,
      onMoved(center) {
        isUntouched = false
        onMoved?.(center)
      },
    })
    if (point) {
      map.addMarker(point)
      onReady?.(map)
    }
    void map.showMyLocation().then(position => {
      if (point || !isOpen) return
      // Without a position, and for a user who did not wait for it, the map stays where it is.
      if (position && isUntouched) map.moveTo(position, { animated: false })
      onReady?.(map)
    })
    return () => {
      isOpen = false
      map.destroy()
    }
  })

  return (
    <div className={`relative isolate ${className}`}>
      <div role="application" aria-label="地图" className="absolute inset-0">
        {/* AMap sets the position of its container, so this one cannot be placed by it. */}
        <div ref={container} className="size-full" />
      </div>
    </div>
  )
}
