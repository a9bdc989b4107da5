import { useEffect, useRef } from 'react'
import { showToast } from '#/common/toast'
import { launch } from '#/platform/launcher'
import { listenToLeaving } from '#/platform/web-navigation'

interface WebFrameProps {
  address: string
  title: string
}

/** A web page inside the app. Give it another `key` to load the page again. */
export function WebFrame({ address, title }: WebFrameProps) {
  const frame = useRef<HTMLIFrameElement>(null)

  useEffect(() => {
    if (!frame.current) return
    return listenToLeaving(frame.current, async address => {
      if (!(await launch(address))) showToast('未安装相应的应用')
    })
  }, [])

  return (
    <iframe ref={frame} className="w-full flex-1 border-0 bg-card" src={address} title={title} />
  )
}
