import { RoomCard } from '#/domains/interviews/room-card'
import { useInterviewRoom } from '#/domains/interviews/use-interview-room'
import { AppBar } from '#/widgets/frame/app-bar'
import { CardStack } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { ReloadableView } from '#/widgets/lists/reloadable-view'

const tips = [
  '1.远程面试基于微信程序技术实现，创建面试房间时会自动打开微信小程序【见面小屋】',
  '2.与需要面试的人员和客户提前约好时间，创建房间后邀请他们进入面试房',
  '3.最多同时支持4个人远程面试',
  '4.面试结束关闭房间即可解散，有效防止私单、跳单',
].join('\n')

/** The user's video room, whomever it was opened for. */
export function InterviewRoomRoute() {
  const room = useInterviewRoom()
  return (
    <Screen header={<AppBar centerTitle title="视频面试" />}>
      <ReloadableView loaded={room}>
        {() => (
          <CardStack>
            <RoomCard loaded={room} />
            <p className="whitespace-pre-line rounded-card border border-accent border-dashed p-3 text-hint leading-relaxed">
              {tips}
            </p>
          </CardStack>
        )}
      </ReloadableView>
    </Screen>
  )
}
