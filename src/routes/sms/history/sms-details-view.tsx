import { smsApi } from '#/api/sms-api'
import { lastFour } from '#/base/texts'
import { useLoad } from '#/common/loading/use-load'
import type { SmsDetailsReceiver } from '#/models/api/sms/history-content'
import { TimeText } from '#/widgets/controls/time-text'
import { AppBar } from '#/widgets/frame/app-bar'
import { Card, CardStack } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { NetworkPicture } from '#/widgets/media/network-picture'
import User from '~icons/ph/user'

export function SmsDetailsView({ id }: { id?: number }) {
  const details = useLoad({ load: smsApi.smsDetails, query: { id } })
  return (
    <Screen header={<AppBar centerTitle title="短信详情" />}>
      <ReloadableView loaded={details}>
        {({ content, receivers, receiverCount = receivers.length }) => (
          <CardStack>
            <Card title="发送内容：">
              <p className="whitespace-pre-line border-line border-t pt-2 leading-relaxed">
                {content}
              </p>
            </Card>
            <Card
              isFlush
              title={
                <>
                  发送人员名单：
                  <span className="font-normal text-hint text-sm">(共{receiverCount}人)</span>
                </>
              }
            >
              <ul className="px-3">
                {receivers.map((receiver, place) => (
                  // biome-ignore lint/suspicious/noArrayIndexKey: receivers have no identifier
                  <ReceiverRow key={place} {...receiver} />
                ))}
              </ul>
            </Card>
          </CardStack>
        )}
      </ReloadableView>
    </Screen>
  )
}

function ReceiverRow({ name, avatar, mobile, status, createTime }: SmsDetailsReceiver) {
  const isSent = status !== 0
  return (
    <li className="flex items-center gap-2 border-line border-t py-2">
      <NetworkPicture
        address={avatar}
        className="size-10 rounded-card"
        fallback={<User className="size-6" />}
      />
      <div className="min-w-0 flex-1">
        <p className="text-base">
          {name}
          <span className="inline-block text-hint text-sm">{lastFour(mobile)}</span>
        </p>
        <p className="text-hint text-xs">
          发送时间：{createTime ? <TimeText time={createTime} /> : '--'}
        </p>
      </div>
      <span className={`shrink-0 ${isSent ? 'text-success' : 'text-hint'}`}>
        {isSent ? '已发送' : '未发送'}
      </span>
    </li>
  )
}
