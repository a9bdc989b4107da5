import { useState } from 'react'
import { useOnOpen } from '#/base/use-on-open'
import { useLoad } from '#/common/loading/use-load'
import { preload, push } from '#/common/navigation/navigator'
import type { RouteProps } from '#/common/navigation/route-types'
import { withAppVersion } from '#/common/navigation/web-address'
import { resumeAddress } from '#/routes/aunties/resume-address'
import { ReloadButton } from '#/widgets/controls/bar-buttons'
import { AppBar } from '#/widgets/frame/app-bar'
import { LoadView } from '#/widgets/frame/load-view'
import { Screen } from '#/widgets/frame/screen'
import { WebFrame } from '#/widgets/web/web-frame'
import { type AuntieProps, loadAuntie } from './load-auntie'
import { ResumeBar } from './resume-bar'
import { ResumeMenu } from './resume-menu'

/** An auntie's main page: her resume as the web host shows it, and all that can be done with her. */
export function AuntieResumeRoute({ args: { unicode }, close }: RouteProps<'/aunties/resume'>) {
  const loaded = useLoad({ load: loadAuntie, query: unicode, on: ['aunties'] })
  const [visit, setVisit] = useState(0)
  const reloadPage = () => setVisit(visit => visit + 1)
  useOnOpen(() => preload('/aunties/edit'))

  async function edit() {
    await push('/aunties/edit', { unicode, index: 0 })
    reloadPage()
  }

  const props: AuntieProps | undefined = loaded.data && {
    auntie: loaded.data,
    onChanged: changed => loaded.change(auntie => ({ ...auntie, ...changed })),
  }
  const actions = props && (
    <>
      <ReloadButton onPressed={reloadPage} />
      <ResumeMenu {...props} onDeleted={() => close()} />
    </>
  )

  return (
    <Screen
      header={<AppBar centerTitle title="简历" actions={actions} />}
      footer={
        props && <ResumeBar auntie={props.auntie} onEdit={edit} onCommentsSeen={reloadPage} />
      }
    >
      {/* Only the bars need the record: the page starts beside it. */}
      {loaded.state === 'failed' ? (
        <LoadView loaded={loaded} />
      ) : (
        <WebFrame key={visit} title="简历" address={withAppVersion(resumeAddress(unicode))} />
      )}
    </Screen>
  )
}
