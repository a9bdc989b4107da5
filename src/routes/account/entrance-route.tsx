import { useEffect } from 'react'
import { LogoHeader } from './logo-header'
import { offerRestart } from './offer-restart'

/** The first screen of every run. It is drawn before the session's code is here. */
export function EntranceRoute() {
  useEffect(() => {
    import('./enter').then(({ enter }) => enter(), offerRestart)
  }, [])
  return (
    <div className="m-auto">
      <LogoHeader />
    </div>
  )
}
