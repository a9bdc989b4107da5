import { type MouseEvent, type ReactNode, use, useEffect, useRef, useState } from 'react'
import { InSight } from '#/common/navigation/in-sight'
import { loadPicture, shownSource } from '#/common/pictures/picture-cache'
import ArrowClockwise from '~icons/ph/arrow-clockwise'
import Image from '~icons/ph/image'

interface NetworkPictureProps {
  address?: string
  fit?: 'cover' | 'contain'
  /** Its size, which it has from the start, and its corners; above a `CardTap`, `pointer-events-none`. */
  className: string
  /** Stands there when there is no picture or it fails, in place of the way to load it again. */
  fallback?: ReactNode
  /** Lies on the picture, but not on what stands there while it is slow or has failed. */
  children?: ReactNode
}

/** A picture from the network, or from what the phone keeps of those shown before. */
export function NetworkPicture({
  address,
  fit = 'cover',
  className,
  fallback,
  children,
}: NetworkPictureProps) {
  const [attempt, setAttempt] = useState(0)
  return (
    <span
      className={`@container relative inline-flex shrink-0 items-center justify-center overflow-hidden bg-hint/10 text-hint ${className}`}
    >
      {address ? (
        <Loader
          key={`${attempt} ${address}`}
          address={address}
          className={fit === 'cover' ? 'object-cover' : 'object-contain'}
          anew={attempt > 0}
          fallback={fallback}
          onReload={() => setAttempt(attempt + 1)}
        >
          {children}
        </Loader>
      ) : (
        (fallback ?? <Image className="size-4" />)
      )}
    </span>
  )
}

interface LoaderProps {
  address: string
  className: string
  anew: boolean
  fallback?: ReactNode
  onReload: () => void
  children?: ReactNode
}

function Loader({ address, className, anew, fallback, onReload, children }: LoaderProps) {
  const image = useRef<HTMLImageElement>(null)
  const [source] = useState(() => (anew ? undefined : shownSource(address)))
  const [notice, setNotice] = useState<'loading' | 'failed'>()
  const isHere = useRef(Boolean(source))
  const isInSight = use(InSight)

  useEffect(() => {
    // What a page covers waits until it comes back: it would hold up the picture that was just tapped.
    if (isHere.current || !isInSight) return
    const slow = setTimeout(() => setNotice('loading'), 300)
    const stop = loadPicture(
      address,
      source => {
        isHere.current = true
        clearTimeout(slow)
        setNotice(undefined)
        // Without a rendering: while a list is flung, hundreds of pictures come and go.
        if (image.current) image.current.src = source
      },
      anew,
    )
    return () => {
      clearTimeout(slow)
      stop?.()
    }
  }, [address, anew, isInSight])

  function reload(event: MouseEvent) {
    // The row around it does not open.
    event.stopPropagation()
    onReload()
  }

  if (notice === 'failed') {
    if (fallback) return fallback
    return (
      <button
        type="button"
        className={`${noticeLook} pointer-events-auto text-danger`}
        onClick={reload}
      >
        <ArrowClockwise className="size-4" />
        <span className={noticeText}>重新加载</span>
      </button>
    )
  }
  return (
    <>
      {notice && (
        <span className={noticeLook}>
          <Image className="size-4" />
          <span className={noticeText}>加载中</span>
        </span>
      )}
      <img
        ref={image}
        src={source}
        alt=""
        decoding="async"
        draggable={false}
        className={`absolute inset-0 size-full not-[[src]]:invisible ${className}`}
        onError={() => setNotice('failed')}
      />
      {!notice && children}
    </>
  )
}

const noticeLook =
  'absolute inset-0 flex flex-col items-center justify-center gap-0.5 whitespace-nowrap text-xs'

/** A small picture has only room for the icon. */
const noticeText = 'sr-only @min-[50px]:not-sr-only'
