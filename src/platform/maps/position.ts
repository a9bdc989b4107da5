import { toGcj02 } from '#/base/gcj02'
import { wait } from '#/base/tasks/wait'
import type { LatLng } from '#/models/places/location-info'
import { isNative } from '#/platform/platform'

const fixOptions = { enableHighAccuracy: false, timeout: 8000, maximumAge: 30_000 }

/** Whether the app may know where the phone is. Fails where the user could not be asked. */
export async function requestLocationPermission() {
  if (isNative) {
    const { Geolocation } = await import('@capacitor/geolocation')
    try {
      const { location, coarseLocation } = await Geolocation.requestPermissions()
      return location === 'granted' || coarseLocation === 'granted'
    } catch (error) {
      // Nobody is asked while the location is switched off for all apps, and a map does without it.
      if (Object(error).code === 'OS-PLUG-GLOC-0007') return true
      throw error
    }
  }
  // Safari 15 cannot say what was answered before.
  const before = await navigator.permissions?.query({ name: 'geolocation' })
  if (before?.state === 'granted') return true
  // A browser asks only when a position is wanted.
  return new Promise<boolean>(resolve =>
    navigator.geolocation.getCurrentPosition(
      () => resolve(true),
      error => resolve(error.code !== error.PERMISSION_DENIED),
      fixOptions,
    ),
  )
}

/** One rough fix, as maps of China show it. Gives nothing where none is to be had. */
export async function currentPosition(): Promise<LatLng | undefined> {
  try {
    const { Geolocation } = await import('@capacitor/geolocation')
    // Whoever asks can do nothing else meanwhile, and not every phone keeps to the time it is given.
    const late = wait(fixOptions.timeout + 1000)
    const fix = await Promise.race([Geolocation.getCurrentPosition(fixOptions), late])
    return fix && toGcj02(fix.coords)
  } catch {
    return undefined
  }
}
