import { useRef, useState } from 'react'
import { auntieApi } from '#/api/auntie-api'
import { useLoad } from '#/common/loading/use-load'
import type { RouteProps } from '#/common/navigation/route-types'
import { AppBar } from '#/widgets/frame/app-bar'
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
  const record = useLoad({ load: loadRecord, query: args.unicode })
  return (
    <Screen header={<AppBar title="编辑阿姨" />}>
      <LoadView loaded={record}>
        {record => <EditorTabs {...args} record={record} onDone={close} />}
      </LoadView>
    </Screen>
  )
}

async function loadRecord(unicode: string) {
  const details = await auntieApi.details({ unicode })
  return {
    details,
    identity: await loadIdentity(details),
    job: await loadJob(unicode, details),
    profile: await loadProfile(unicode, details),
  }
}

interface EditorTabsProps {
  unicode: string
  /** The tab that is shown first. */
  index: number
  record: Awaited<ReturnType<typeof loadRecord>>
  onDone: () => void
}

function EditorTabs({ unicode, index: first, record, onDone }: EditorTabsProps) {
  const [index, setIndex] = useState(first)
  const shownSection = useRef<Section>(null)
  const refAt = (place: number) => (place === index ? shownSection : null)
  const isLastTab = index === tabTitles.length - 1

  async function leaveFor(next: number) {
    if (next === index || !(await shownSection.current?.onNextOrSave())) return
    if (next === tabTitles.length) return onDone()
    setIndex(next)
    dropSecondTap()
  }

  return (
    <>
      <TabBar titles={tabTitles} index={index} onSelect={leaveFor} />
      <TabPages index={index}>
        {[
          <IdentityTab key={0} ref={refAt(0)} unicode={unicode} data={record.identity} />,
          <JobTab key={1} ref={refAt(1)} unicode={unicode} data={record.job} />,
          <ProfileTab key={2} ref={refAt(2)} unicode={unicode} data={record.profile} />,
          <PhotoTab key={3} ref={refAt(3)} unicode={unicode} data={record.details} />,
        ].map(tab => (
          <div key={tab.key} className="min-h-0 flex-1 overflow-y-auto overscroll-y-contain">
            <CardStack>{tab}</CardStack>
          </div>
        ))}
      </TabPages>
      <BottomButton onPressed={() => leaveFor(index + 1)}>
        {isLastTab ? '完 成' : '下一步'}
      </BottomButton>
    </>
  )
}
