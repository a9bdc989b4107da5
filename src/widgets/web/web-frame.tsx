import { useEffect, useRef, useState } from 'react'
import { showToast } from '#/common/navigation/toast'
import { launch } from '#/platform/launcher'
import { listenToLeaving } from '#/platform/web-navigation'
import { LoadingView } from '#/widgets/frame/load-view'

interface WebFrameProps {
  address: string
  title: string
}

/** A web page inside the app. Give it another `key` to load the page again. */
export function WebFrame({ address, title }: WebFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null)
  const [isLoading, setLoading] = useState(true)

  useEffect(() => {
    if (!frame.current) return
    return listenToLeaving(frame.current, async address => {
      if (!(await launch(address))) showToast('未安装相应的应用')
    })
  }, [])

  return (
    <div className="relative flex flex-1 bg-card">
      {isLoading && (
        <div className="absolute inset-0 flex">
          <LoadingView />
        </div>
      )}
      {/* Covers the spinner as soon as the page shows anything. */}
      <iframe
        ref={frame}
        className="relative w-full border-0"
        src={address}
        title={title}
        onLoad={() => setLoading(false)}
      />
    </div>
  )
}
