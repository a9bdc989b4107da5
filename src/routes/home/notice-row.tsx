import { push } from '#/common/navigation/navigator'
import BellRinging from '~icons/ph/bell-ringing-duotone'
import type { HomeContent } from './home-data'
import { Ticker } from './ticker'

interface NoticeRowProps extends Pick<HomeContent, 'messages'> {
  onRetry?: () => void
}

/** The company's newest notices in turn. */
export function NoticeRow({ messages, onRetry }: NoticeRowProps) {
  const open = (id?: number) => push('/messages', id ? { id } : undefined)
  return (
    <div className="mx-3 flex h-11 items-center border-line border-b">
      <button
        type="button"
        className="flex h-full items-center gap-1.5 font-medium"
        onClick={() => open()}
      >
        <BellRinging className="size-5 text-accent" />
        公司通知
      </button>
      <div className="mx-3 h-4 w-px bg-line" />
      <Ticker
        texts={messages?.map(message => message.title)}
        emptyText="暂无最新通知"
        onPressed={place => open(messages?.[place]?.id)}
        onRetry={onRetry}
      />
    </div>
  )
}
