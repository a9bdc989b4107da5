import { useState } from 'react'
import type { Media } from '#/common/uploads/media'
import { DarkScreen } from '#/widgets/media/dark-screen'
import { useMediaAddress } from '#/widgets/media/use-media-address'
import ArrowClockwise from '~icons/ph/arrow-clockwise'

/** Plays a video once, and closes at its end. */
export function VideoPage({ media, close }: { media: Media; close: () => void }) {
  const address = useMediaAddress(media)
  const [hasFailed, setFailed] = useState(false)
  return (
    <DarkScreen>
      {hasFailed ? (
        <button
          type="button"
          className="flex flex-col items-center gap-2 p-6"
          onClick={() => setFailed(false)}
        >
          <ArrowClockwise className="size-8" />
          视频无法播放, 点击重试
        </button>
      ) : (
        // biome-ignore lint/a11y/useMediaCaption: what users film has no captions
        <video
          src={address}
          className="size-full"
          autoPlay
          controls
          playsInline
          onEnded={() => close()}
          onError={() => setFailed(true)}
        />
      )}
    </DarkScreen>
  )
}
