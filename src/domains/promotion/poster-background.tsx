import { type ReactNode, useEffect, useState } from 'react'
import type { Size } from '#/base/pictures/picture-edit'
import { loadPicture } from '#/common/pictures/picture-cache'
import { LoadingView } from '#/widgets/frame/load-view'

/** A picture that has arrived, with its size in pixels. */
export type Background = Size & { source: string }

interface PosterBackgroundProps {
  address?: string
  failureText: string
  loading?: ReactNode
  children: (background: Background) => ReactNode
}

/** Loads the picture that a poster is made on: its shape is the poster's. */
export function PosterBackground({
  address,
  failureText,
  loading = <LoadingView />,
  children,
}: PosterBackgroundProps) {
  const [attempt, setAttempt] = useState(0)
  const [background, setBackground] = useState<Background | 'failed'>()

  useEffect(() => {
    if (!address) return setBackground('failed')
    const image = new Image()
    image.onload = () =>
      setBackground({ source: image.src, width: image.naturalWidth, height: image.naturalHeight })
    image.onerror = () => setBackground('failed')
    return loadPicture(address, source => image.setAttribute('src', source), attempt > 0)
  }, [address, attempt])

  function reload() {
    setBackground(undefined)
    setAttempt(attempt + 1)
  }

  if (!background) return loading
  if (background !== 'failed') return children(background)
  return (
    <div className="m-auto flex flex-col text-center text-xl">
      <p className="text-danger">{failureText}</p>
      <button type="button" className="min-h-11 text-link active:opacity-60" onClick={reload}>
        重新加载海报
      </button>
    </div>
  )
}
