import { type ReactNode, useState } from 'react'
import { useNotifier } from '#/base/use-notifier'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { AutoSizeText } from '#/widgets/controls/auto-size-text'
import { IconButton } from '#/widgets/controls/icon-button'
import { AppBar } from '#/widgets/frame/app-bar'
import { FailureView } from '#/widgets/frame/load-view'
import { Screen } from '#/widgets/frame/screen'
import Refresh from '~icons/ph/arrow-clockwise'
import { WebFrame } from './web-frame'

interface WebScreenProps {
  title: string
  address: string
  footer?: ReactNode
}

/** A screen that shows a web page, and loads it again when asked to. */
export function WebScreen({ title, address, footer }: WebScreenProps) {
  const [visit, setVisit] = useState({ round: 0, isOnline: navigator.onLine })
  const debugMode = useNotifier(profileNotifier, ({ debugMode }) => debugMode)

  // Without a network the frame would show a page of the browser's.
  const reload = () => setVisit({ round: visit.round + 1, isOnline: navigator.onLine })

  return (
    <Screen
      header={
        <AppBar
          plain
          centerTitle
          title={
            <div className="w-[calc(100vw-96px)] text-center">
              <AutoSizeText>{title}</AutoSizeText>
            </div>
          }
          actions={
            <IconButton label="刷新" onPressed={reload}>
              <Refresh className="size-6" />
            </IconButton>
          }
        />
      }
      footer={footer}
    >
      {debugMode && (
        <input readOnly aria-label="网址" className="shrink-0 bg-card p-2" value={address} />
      )}
      {visit.isOnline ? (
        <WebFrame key={visit.round} title={title} address={address} />
      ) : (
        <FailureView onRetry={reload} />
      )}
    </Screen>
  )
}
