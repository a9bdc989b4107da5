import type { ComponentType } from 'react'
import { createRoot } from 'react-dom/client'
import { apiClient } from '#/api/client/api-client'
import { pages, pushPage } from '#/common/navigation/navigator'
import { showToast } from '#/common/navigation/toast'
import { apiBaseAddress, requestHead } from '#/common/session/global'
import { look } from '#/platform/platform'
import { openPreferences } from '#/platform/preferences'
import { listenToBackButton } from '#/platform/window/back-button'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { AppBar } from '#/widgets/frame/app-bar'
import { Screen } from '#/widgets/frame/screen'
import { PageHost } from '#/widgets/frame/stack/page-host'
import { ToastHost } from '#/widgets/overlays/toast-host'
import '#/styles.css'

/** A component in its cases, or what opens one, each of which gets a button that tells its result. */
type Section = ComponentType | Record<string, () => unknown>

// Every file of this folder with an export `sections` adds its components to the list:
// /gallery/ shows it, "?platform=ios" and "?dark" change the look, "#名称" opens a section.
const files = import.meta.glob<Record<string, Section>>('./*.sections.tsx', {
  import: 'sections',
  eager: true,
})
const sections: Record<string, Section> = Object.assign({}, ...Object.values(files))

document.documentElement.classList.toggle('dark', location.search.includes('dark'))

function Index() {
  return (
    <Screen header={<AppBar title="组件" />} className="divide-y divide-line bg-card">
      {Object.keys(sections).map(name => (
        <button key={name} type="button" className="p-4 text-left" onClick={() => open(name)}>
          {name}
        </button>
      ))}
    </Screen>
  )
}

function open(name: string) {
  const Section = sections[name]
  if (!Section) return
  void pushPage(
    <Screen header={<AppBar title={name} />}>
      {typeof Section === 'function' ? <Section /> : <Openers of={Section} />}
    </Screen>,
  )
}

function Openers({ of: openers }: { of: Record<string, () => unknown> }) {
  return (
    <div className="grid gap-3 p-4">
      {Object.entries(openers).map(([name, open]) => (
        <PrimaryButton
          key={name}
          onPressed={async () => showToast(JSON.stringify(await open()) ?? '没有结果')}
        >
          {name}
        </PrimaryButton>
      ))}
    </div>
  )
}

// No profile is loaded, but the local service takes the calls for those of a demonstration account.
apiClient.setup({
  baseAddress: () => apiBaseAddress(false),
  signingKey: import.meta.env.VITE_SIGNING_KEY,
  token: () => 'token-U1002',
  device: async () => requestHead,
  logging: true,
})

await openPreferences()
void listenToBackButton(() => pages.back())
pages.push('page', <Index />)
open(decodeURIComponent(location.hash.slice(1)))

document.documentElement.dataset.look = look

createRoot(document.getElementById('root') as HTMLElement).render(
  <>
    <PageHost />
    <ToastHost />
  </>,
)
