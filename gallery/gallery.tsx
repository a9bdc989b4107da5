import type { ComponentType } from 'react'
import { createRoot } from 'react-dom/client'
import { apiClient } from '#/api/api-client'
import { apiBaseAddress, requestHead } from '#/common/global'
import { pages, pushPage } from '#/common/navigator'
import { look } from '#/platform/platform'
import { openPreferences } from '#/platform/preferences'
import { AppBar } from '#/widgets/app-bar'
import { PageHost } from '#/widgets/page-host'
import { Screen } from '#/widgets/screen'
import { ToastHost } from '#/widgets/toast-host'
import '#/styles.css'

// Every file of this folder with an export `sections` adds its components to the list:
// /gallery/ shows it, "?platform=ios" and "?dark" change the look, "#名称" opens a section.
const files = import.meta.glob<Record<string, ComponentType>>('./*.sections.tsx', {
  import: 'sections',
  eager: true,
})
const sections = Object.assign({}, ...Object.values(files)) as Record<string, ComponentType>

document.documentElement.classList.toggle('dark', location.search.includes('dark'))

function Index() {
  return (
    <Screen header={<AppBar plain title="组件" />} className="divide-y divide-line bg-card">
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
    <Screen header={<AppBar plain title={name} />}>
      <Section />
    </Screen>,
  )
}

// Nobody is signed in: only what everybody may ask for is answered.
apiClient.setup({
  baseAddress: () => apiBaseAddress(false),
  signingKey: import.meta.env.VITE_SIGNING_KEY,
  token: () => undefined,
  device: async () => requestHead,
  logging: true,
})

await openPreferences()
pages.push('page', <Index />)
open(decodeURIComponent(location.hash.slice(1)))

document.documentElement.dataset.look = look

createRoot(document.getElementById('root') as HTMLElement).render(
  <>
    <PageHost />
    <ToastHost />
  </>,
)
