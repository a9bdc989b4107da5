import { type ReactNode, useRef, useState } from 'react'
import { auntieApi } from '#/api/auntie-api'
import { useLoad } from '#/common/loading/use-load'
import type { RouteProps } from '#/common/navigation/route-types'
import { MainBar } from '#/domains/shell/main-bar'
import type { DetailsResponseContent } from '#/models/api/auntie/details-content'
import { BottomButton } from '#/widgets/frame/bottom-button'
import { CardStack } from '#/widgets/frame/card'
import { LoadView } from '#/widgets/frame/load-view'
import { Screen } from '#/widgets/frame/screen'
import { dropSecondTap } from '#/widgets/frame/stack/second-taps'
import { TabBar } from '#/widgets/frame/tab-bar'
import { TabPages } from '#/widgets/frame/tab-pages'
import { IdentityTab } from './identity-tab'
import { loadIdentity } from './identity-values'
import { JobTab } from './job/job-tab'
import { loadJob } from './job/job-values'
import { PhotoTab } from './photo-tab'
import { ProfileTab } from './profile/profile-tab'
import { loadProfile } from './profile/profile-values'
import { type Section, tabTitles } from './use-section'

/** An auntie's record in four tabs, each of which is saved when it is left. */
export function EditAuntieRoute({ args, close }: RouteProps<'/aunties/edit'>) {
  const details = useLoad({ load: auntieApi.details, query: { unicode: args.unicode } })
  return (
    <Screen header={<MainBar title="编辑阿姨" />}>
      <LoadView loaded={details}>
        {details => <EditorTabs {...args} details={details} onDone={close} />}
      </LoadView>
    </Screen>
  )
}

interface EditorTabsProps {
  unicode: string
  /** The tab that is shown first. */
  index: number
  details: DetailsResponseContent
  onDone: () => void
}

function EditorTabs({ unicode, index: first, details, onDone }: EditorTabsProps) {
  const [index, setIndex] = useState(first)
  const shownSection = useRef<Section>(null)
  const refAt = (place: number) => (place === index ? shownSection : null)
  const isLastTab = index === tabTitles.length - 1

  async function leaveFor(next: number) {
    if (next === index) return
    // One that is still loading holds nothing to save.
    if (shownSection.current && !(await shownSection.current.onNextOrSave())) return
    if (next === tabTitles.length) return onDone()
    setIndex(next)
    dropSecondTap()
  }

  return (
    <>
      <TabBar titles={tabTitles} index={index} onSelect={leaveFor} />
      <TabPages index={index}>
        <TabPage load={() => loadIdentity(details)}>
          {data => <IdentityTab ref={refAt(0)} unicode={unicode} data={data} />}
        </TabPage>
        <TabPage load={() => loadJob(unicode, details)}>
          {data => <JobTab ref={refAt(1)} unicode={unicode} data={data} />}
        </TabPage>
        <TabPage load={() => loadProfile(unicode, details)}>
          {data => <ProfileTab ref={refAt(2)} unicode={unicode} data={data} />}
        </TabPage>
        <TabPage load={async () => details}>
          {data => <PhotoTab ref={refAt(3)} unicode={unicode} data={data} />}
        </TabPage>
      </TabPages>
      <BottomButton onPressed={() => leaveFor(index + 1)}>
        {isLastTab ? '完 成' : '下一步'}
      </BottomButton>
    </>
  )
}

interface TabPageProps<Data> {
  /** Looks up what this tab alone needs. */
  load: () => Promise<Data>
  children: (data: Data) => ReactNode
}

function TabPage<Data>({ load, children }: TabPageProps<Data>) {
  return (
    <LoadView loaded={useLoad({ load })}>
      {data => (
        <div className="min-h-0 flex-1 overflow-y-auto overscroll-y-contain">
          <CardStack>{children(data)}</CardStack>
        </div>
      )}
    </LoadView>
  )
}
