import { messageApi } from '#/api/message-api'
import { useOnOpen } from '#/base/use-on-open'
import { usePagedList } from '#/common/loading/use-paged-list'
import { pushPage } from '#/common/navigation/navigator'
import type { RouteProps } from '#/common/navigation/route-types'
import { showToast } from '#/common/navigation/toast'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { rights } from '#/common/session/rights'
import { BottomBar } from '#/domains/shell/bottom-bar'
import type { MessageListItem } from '#/models/api/message/message-list-content'
import { TimeText } from '#/widgets/controls/time-text'
import { AppBar } from '#/widgets/frame/app-bar'
import { FloatingButton } from '#/widgets/frame/floating-button'
import { Screen } from '#/widgets/frame/screen'
import { useLayer } from '#/widgets/frame/use-layer'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import { alert } from '#/widgets/overlays/dialogs'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { HtmlView } from '#/widgets/web/html-view'
import Plus from '~icons/ph/plus-bold'
import { NewMessage } from './new-message'
import { relations } from './relations'

interface Message extends MessageListItem {
  /** HTML; absent until the notice has been opened once. */
  content?: string
}

/** The company's notices, and which of them the user has not read. */
export function MessagesRoute({ args }: RouteProps<'/messages'>) {
  const layer = useLayer()
  const messages = usePagedList({
    load: ({ page, limit }) =>
      messageApi.messages({ page, limit, status: rights.manageMessages() ? undefined : 1 }),
    keyOf: ({ id }) => id,
    on: ['messages'],
  })

  useOnOpen(() => {
    if (args && args.id > 0) void openFromOutside(args.id)
  })

  async function openFromOutside(id: number) {
    await messages.loadMore()
    const { rows, end } = messages.state
    const message = rows.find(message => message.id === id)
    // The user may have gone back or on meanwhile.
    if (layer.stack.top !== layer || end === 'failure') return
    if (message) await open(message)
    else showToast('消息不存在')
  }

  async function open(message: Message) {
    const isRead = message.content !== undefined && message.viewTime
    const read = isRead ? message : await runWithOverlay('加载中...', readMessage(message))
    if (!read) return
    if (!message.viewTime) {
      profileNotifier.messageCount = Math.max(profileNotifier.messageCount - 1, 0)
    }
    const openRelation = relations.get(read.type ?? 0)
    if (openRelation) await openRelation(read.relationId ?? '')
    else void alert(read.title, <MessageText html={read.content} />)
  }

  /** Loads the text, and tells the service that the user has read it. */
  async function readMessage(message: Message) {
    let read = message
    const keep = (news: Partial<Message>) => {
      read = { ...read, ...news }
      messages.changeRow(message.id, () => read)
    }
    if (read.content === undefined) {
      const { content = '', viewTime } = await messageApi.messageDetails({
        id: message.id,
      })
      keep({ content, viewTime: viewTime ?? read.viewTime })
    }
    if (!read.viewTime) {
      await messageApi.markRead({ id: message.id })
      keep({ viewTime: new Date() })
    }
    return read
  }

  return (
    <Screen header={<AppBar centerTitle title="消息通知" />} footer={<BottomBar tab="/home" />}>
      <PagedListView list={messages}>
        {message => <MessageRow message={message} onPressed={() => open(message)} />}
      </PagedListView>
      {rights.manageMessages() && (
        <FloatingButton label="添加新通知" onPressed={() => pushPage(<NewMessage />)}>
          <Plus className="size-6" />
        </FloatingButton>
      )}
    </Screen>
  )
}

function MessageRow({ message, onPressed }: { message: Message; onPressed: () => void }) {
  const { title, staffName, viewTime, createTime } = message
  return (
    <button
      type="button"
      className="w-full border-line border-b bg-card px-4 py-3 text-left active:bg-hint/10"
      onClick={onPressed}
    >
      <div className={`text-base ${viewTime ? '' : 'font-bold'}`}>
        <span className={`mr-1 ${viewTime ? '' : 'text-accent'}`}>
          {viewTime ? '[已读]' : '[未读]'}
        </span>
        {title}
      </div>
      <div className="mt-1 text-hint">
        创建于
        <TimeText time={createTime} /> {staffName}
      </div>
    </button>
  )
}

function MessageText({ html = '' }: { html?: string }) {
  return (
    <div className="max-h-50 overflow-y-auto text-left">
      <HtmlView html={html} />
    </div>
  )
}
