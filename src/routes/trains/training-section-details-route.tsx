import { use, useEffect, useRef } from 'react'
import { trainApi } from '#/api/train-api'
import { useLoad } from '#/common/loading/use-load'
import { InSight } from '#/common/navigation/in-sight'
import { AppBar } from '#/widgets/frame/app-bar'
import { LoadView } from '#/widgets/frame/load-view'
import { Screen } from '#/widgets/frame/screen'
import { HtmlView } from '#/widgets/web/html-view'

/** One lesson: its video above its text. */
export function TrainingSectionDetailsRoute({ id }: { id: number }) {
  const section = useLoad({ load: trainApi.sectionDetails, query: { id } })
  return (
    <Screen className="bg-card" header={<AppBar centerTitle title={section.data?.title} />}>
      <LoadView loaded={section}>
        {({ title, url, thumbUrl, content = '' }) => (
          <>
            <Player address={url} cover={thumbUrl} />
            <h2 className="border-line border-b p-3 font-medium text-lg">{title}</h2>
            <div className="min-h-0 overflow-y-auto overscroll-contain p-3">
              <HtmlView html={content} />
            </div>
          </>
        )}
      </LoadView>
    </Screen>
  )
}

function Player({ address, cover }: { address?: string; cover?: string }) {
  const video = useRef<HTMLVideoElement>(null)
  const isInSight = use(InSight)
  // Also under a page that a link in the text has opened.
  useEffect(() => {
    if (!isInSight) video.current?.pause()
  }, [isInSight])

  return (
    // biome-ignore lint/a11y/useMediaCaption: the service has none
    <video
      ref={video}
      src={address}
      poster={cover}
      className="aspect-video w-full shrink-0 bg-black object-fill [&:fullscreen]:object-contain"
      preload="metadata"
      controls
      playsInline
    />
  )
}
