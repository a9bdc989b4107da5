import type { Ref } from 'react'
import type { Background } from '#/domains/promotion/poster-background'
import type { Sender } from '#/domains/promotion/sender'
import { NetworkPicture } from '#/widgets/media/network-picture'

interface CoursePosterProps {
  ref: Ref<HTMLDivElement>
  background: Background
  code?: string
  sender: Sender
}

/** The sender's invitation to a course, laid over its picture. */
export function CoursePoster({
  ref,
  background: { source, width, height },
  code,
  sender,
}: CoursePosterProps) {
  // The background may be any picture.
  const readable = 'max-w-full rounded bg-card/90 px-1.5'
  return (
    <div className="m-auto min-w-0">
      <div
        ref={ref}
        className="light relative max-w-full text-body text-sm leading-4"
        style={{ width: Math.round((400 * width) / height) }}
      >
        <img src={source} alt="" className="max-h-100 w-full object-cover" />
        <div className="absolute inset-0 flex flex-col items-center pt-1.25 pb-6 text-center">
          <p className={`mb-auto ${readable}`}>{sender.nickname}邀请你来在线培训</p>
          {code && (
            <NetworkPicture
              address={code}
              fit="contain"
              className="mb-1 size-10"
              fallback={<i />}
            />
          )}
          <p className={readable}>
            {sender.storeName && <span className="block">{sender.storeName}</span>}
            {sender.nickname}电话：{sender.mobile}
          </p>
        </div>
      </div>
    </div>
  )
}
