import { useRef } from 'react'
import { pushPopup } from '#/common/navigation/navigator'
import { PosterBackground } from '#/domains/promotion/poster-background'
import { getPosterImageBinary } from '#/domains/promotion/poster-image'
import { useSender } from '#/domains/promotion/sender'
import { SuccessButton } from '#/widgets/controls/buttons'
import { LoadingView } from '#/widgets/frame/load-view'
import { DarkScreen } from '#/widgets/media/dark-screen'
import { PosterDesigner } from './poster-designer'
import { PosterShareRoute } from './poster-share-route'

/** Makes a poster on the background at `address`. Nothing is stored: it lives as long as the screen. */
export function PosterDetailsRoute({ address }: { address?: string }) {
  const sender = useSender()
  const canvas = useRef<HTMLDivElement>(null)
  const share = () =>
    pushPopup(<PosterShareRoute getPicture={() => getPosterImageBinary(canvas.current)} />)
  return (
    <DarkScreen
      title="宣传海报"
      actions={
        <SuccessButton size="small" className="mr-2" onPressed={share}>
          分享
        </SuccessButton>
      }
    >
      <PosterBackground
        address={address}
        failureText="宣传海报图片加载失败!"
        loading={
          <div className="light rounded-card bg-card">
            <LoadingView />
          </div>
        }
      >
        {background => <PosterDesigner ref={canvas} background={background} sender={sender} />}
      </PosterBackground>
    </DarkScreen>
  )
}
