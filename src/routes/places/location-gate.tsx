import { type ReactNode, useState } from 'react'
import { useOnOpen } from '#/base/use-on-open'
import { useLoad } from '#/common/loading/use-load'
import { loadMapProvider, type MapProvider } from '#/platform/maps/map-provider'
import { requestLocationPermission } from '#/platform/maps/position'
import { FailureView, LoadView } from '#/widgets/frame/load-view'

interface LocationGateProps {
  children: (provider: MapProvider) => ReactNode
}

/** Shows what needs a map, once the user has allowed the app to know where the phone is. */
export function LocationGate({ children }: LocationGateProps) {
  const [permission, setPermission] = useState<'granted' | 'refused' | 'failed'>()

  function request() {
    requestLocationPermission().then(
      isGranted => setPermission(isGranted ? 'granted' : 'refused'),
      () => setPermission('failed'),
    )
  }

  useOnOpen(request)

  if (permission === 'granted') return <WithProvider>{children}</WithProvider>
  if (permission === 'refused') return <p className="m-auto text-danger">未获取到您的定位权限!</p>
  return (
    permission === 'failed' && <FailureView text="获取到您的定位权限失败，" onRetry={request} />
  )
}

function WithProvider({ children }: LocationGateProps) {
  const provider = useLoad({ load: loadMapProvider })
  return <LoadView loaded={provider}>{children}</LoadView>
}
