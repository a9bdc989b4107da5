import { useState } from 'react'
import { webUrlPrefix } from '#/common/global'
import { AppBar } from '#/widgets/app-bar'
import { IconButton } from '#/widgets/icon-button'
import { Screen } from '#/widgets/screen'
import { WebFrame } from '#/widgets/web-frame'
import Refresh from '~icons/ph/arrow-clockwise'

const title = '隐私政策和用户协议'

export function PrivacyRoute() {
  const [round, setRound] = useState(0)
  return (
    <Screen
      header={
        <AppBar
          plain
          centerTitle
          title={title}
          actions={
            <IconButton label="刷新" onPressed={() => setRound(round + 1)}>
              <Refresh className="size-6" />
            </IconButton>
          }
        />
      }
    >
      <WebFrame key={round} title={title} address={`${webUrlPrefix}/html/service.html`} />
    </Screen>
  )
}
