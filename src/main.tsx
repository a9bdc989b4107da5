import { createRoot } from 'react-dom/client'
import { setTransport } from './api/client/send'
import { sendings } from './api/client/sendings'
import { opening, pages, pushAndClear, setRoutes } from './common/navigation/navigator'
import { isNative, look } from './platform/platform'
import { openPreferences } from './platform/preferences'
import { setStandIn } from './platform/stand-in'
import { listenToBackButton } from './platform/window/back-button'
import { listenToKeyboard } from './platform/window/keyboard'
import { routes as accountRoutes } from './routes/account/routes'
import { PageHost } from './widgets/frame/stack/page-host'
import { forgetTap } from './widgets/frame/stack/second-taps'
import { confirmRepeat } from './widgets/overlays/confirm-repeat'
import { ToastHost } from './widgets/overlays/toast-host'
import './styles.css'

document.documentElement.dataset.look = look

const dark = matchMedia('(prefers-color-scheme: dark)')
const followSystemColors = () => document.documentElement.classList.toggle('dark', dark.matches)
dark.addEventListener('change', followSystemColors)
followSystemColors()

setRoutes(accountRoutes, () => import('./routes/route-table'))
sendings.askWith(confirmRepeat)
setStandIn(async handover =>
  (await import('./widgets/overlays/stand-in-sheet')).showHandover(handover),
)
// Until the next screen's code is here, the old one stays in front as if nothing had happened.
opening.subscribe(() => {
  document.body.ariaBusy = opening.value ? 'true' : null
})
void listenToKeyboard()
void listenToBackButton(back)
addEventListener('keydown', event => {
  if (event.key === 'Escape') back()
})

function back() {
  forgetTap()
  return pages.back()
}

// An `await` at the top level would never end: what is loaded meanwhile waits for this module.
async function start() {
  if (isNative) {
    const { sendFromDevice } = await import('./platform/network/http-device')
    setTransport(sendFromDevice)
    void import('./platform/window/orientation-device').then(({ stayUpright }) => stayUpright())
  }
  await openPreferences()
  await pushAndClear('/entrance')
  createRoot(document.getElementById('root') as HTMLElement).render(
    <>
      <PageHost />
      <ToastHost />
    </>,
  )
}

void start()
