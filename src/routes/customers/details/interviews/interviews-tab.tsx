import { customerApi } from '#/api/customer-api'
import { format } from '#/base/dates/dates'
import { useLoad } from '#/common/loading/use-load'
import { push, pushPage } from '#/common/navigation/navigator'
import { RoomCard } from '#/domains/interviews/room-card'
import { useInterviewRoom } from '#/domains/interviews/use-interview-room'
import type { CustomerInterview } from '#/models/api/interview/interview-content'
import type { CustomerProps } from '#/routes/customers/details/customer-props'
import { shareCustomer } from '#/routes/customers/details/share-customer'
import { PrimaryButton, SuccessButton } from '#/widgets/controls/buttons'
import { Card, CardHint, CardStack } from '#/widgets/frame/card'
import { ValueRow } from '#/widgets/frame/value-row'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { NetworkPicture } from '#/widgets/media/network-picture'
import Alarm from '~icons/ph/alarm'
import Share from '~icons/ph/share-fat'
import UserPlus from '~icons/ph/user-plus'
import { CustomerMeetingsRoute } from './customer-meetings-route'
import { MeetingItem } from './meeting-item'
import { showNewInterview } from './new-interview'

async function loadInterviews(customerUnicode: string) {
  // Both at once: what is asked for after an answer goes before the requests of the tab in sight.
  const [meetings, { list: interviews = [] }] = await Promise.all([
    customerApi.meetings({ page: 1, limit: 1, customerUnicode }),
    customerApi.interviews({ customerUnicode }),
  ])
  return { meeting: meetings.list?.[0], hasMoreMeetings: (meetings.total ?? 0) > 1, interviews }
}

/** Finding an auntie for the customer: the video room, the last meeting in it, and all interviews. */
export function InterviewsTab({ customer }: CustomerProps) {
  const { unicode } = customer
  const room = useInterviewRoom()
  const loaded = useLoad({ load: loadInterviews, query: unicode, on: ['interviews', 'meetings'] })

  return (
    <div className="relative flex min-h-0 flex-1 flex-col">
      <ReloadableView loaded={loaded} onPulled={room.reload}>
        {({ meeting, hasMoreMeetings, interviews }) => (
          <CardStack>
            <RoomCard loaded={room} customerUnicode={unicode} />
            <Card isFlush className="divide-y divide-line">
              <div className="flex items-center justify-between">
                <h2 className="p-3 font-medium text-base">在线面试记录</h2>
                {hasMoreMeetings && (
                  <button
                    type="button"
                    className="self-stretch px-3 text-hint active:bg-hint/10"
                    onClick={() => pushPage(<CustomerMeetingsRoute customerUnicode={unicode} />)}
                  >
                    查看全部 »
                  </button>
                )}
              </div>
              {meeting ? (
                <MeetingItem meeting={meeting} />
              ) : (
                <CardHint>还没有在线面试, 快去邀请面试吧</CardHint>
              )}
            </Card>
            <Card isFlush title="面试记录" className="mb-16 divide-y divide-line">
              {interviews.map((interview, place) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: these rows come without an identifier
                <InterviewItem key={place} interview={interview} />
              ))}
              {interviews.length === 0 && <CardHint>还没有匹配阿姨, 快去挑选阿姨吧</CardHint>}
            </Card>
          </CardStack>
        )}
      </ReloadableView>
      <div className="absolute right-3 bottom-[max(12px,env(safe-area-inset-bottom))] flex gap-2">
        <SuccessButton
          isRound
          buttonType="raised"
          className="gap-2 px-4"
          onPressed={() => shareCustomer(customer)}
        >
          <Share className="size-4" />
          找阿姨
        </SuccessButton>
        <PrimaryButton
          isRound
          buttonType="raised"
          className="gap-2 px-4"
          onPressed={() => showNewInterview(unicode)}
        >
          <UserPlus className="size-4" />
          匹配面试
        </PrimaryButton>
      </div>
    </div>
  )
}

function InterviewItem({ interview }: { interview: CustomerInterview }) {
  const { auntieUnicode: unicode, auntieName, avatar, mobile, time, comment } = interview
  return (
    <button
      type="button"
      className="block w-full p-3 text-left active:bg-hint/10"
      onClick={() => unicode && push('/aunties/resume', { unicode })}
    >
      <span className="mb-1.5 flex items-center gap-2.5">
        <NetworkPicture address={avatar} className="size-12.5 rounded" fallback=" " />
        <span className="min-w-0 flex-1">
          <span className="block truncate font-medium text-base">{auntieName}</span>
          <span className="text-hint">{mobile || '***'}</span>
        </span>
        <Alarm className="size-5 text-hint" />
      </span>
      <ValueRow label="时间: " placeholder="--">
        {format(time, 'yyyy年MM月dd日 HH:mm')}
      </ValueRow>
      <ValueRow label="备注: " placeholder="暂无">
        {comment}
      </ValueRow>
    </button>
  )
}
