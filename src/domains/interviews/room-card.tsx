import { useState } from 'react'
import { interviewApi } from '#/api/interview-api'
import { format } from '#/base/dates/dates'
import type { Loaded } from '#/common/loading/use-load'
import { push } from '#/common/navigation/navigator'
import { authorized } from '#/common/session/failures'
import type { Room } from '#/models/api/interview/room-content'
import { DangerButton, PrimaryButton } from '#/widgets/controls/buttons'
import { Spinner } from '#/widgets/controls/spinner'
import { Card } from '#/widgets/frame/card'
import { confirm, showDialog } from '#/widgets/overlays/dialogs'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { enterRoom, shareRoom } from './room-actions'

interface RoomCardProps {
  /** From `useInterviewRoom`. */
  loaded: Loaded<Room | undefined>
  /** Only a room for this customer is shown, and a new one is made for the same. */
  customerUnicode?: string
}

/** The user's video room, or the offer to open one. */
export function RoomCard({ loaded, customerUnicode }: RoomCardProps) {
  const room = loaded.data
  if (!room || (customerUnicode && room.customerUnicode !== customerUnicode)) {
    return <CreateRoom loaded={loaded} customerUnicode={customerUnicode} />
  }
  return <OpenRoom room={room} onClosed={() => loaded.change(() => undefined)} />
}

function CreateRoom({ loaded, customerUnicode }: RoomCardProps) {
  const [isCreating, setCreating] = useState(false)

  async function create() {
    if (isCreating) return
    if (loaded.data) return warnOfOpenRoom()
    setCreating(true)
    const call = interviewApi.createRoom({ customerUnicode })
    await authorized(call, { failedText: '创建面试房间失败!' }).then(loaded.reload, () => {})
    setCreating(false)
  }

  return (
    <Card title={customerUnicode && '远程面试'}>
      <PrimaryButton className="w-full gap-2 text-base" onPressed={create}>
        {isCreating && <Spinner className="size-4 text-on-accent!" />}
        {isCreating ? '正在创建面试房间' : '创建面试房间'}
      </PrimaryButton>
      <p className="mt-1 text-right text-hint">无法创建面试房间?</p>
      <p className="mt-2.5 text-balance text-center">
        创建面试房间后, 即可一键邀请阿姨和客户同时进入远程视频面试
      </p>
    </Card>
  )
}

async function warnOfOpenRoom() {
  const wantsToSee = await showDialog('提示', '您有未结束的面试，请先关闭房间再发起面试。', [
    { text: '知道啦', result: false },
    { text: '查看进行中的面试', result: true },
  ])
  if (wantsToSee) void push('/interviews/room')
}

const seats = 4

function OpenRoom({ room, onClosed }: { room: Room; onClosed: () => void }) {
  const { roomId, listId, userCount, createTime } = room

  async function close() {
    const message = '结束面试后，此房间将会解散。确认是否结束面试?'
    if (!(await confirm('温馨提示', { message, okText: '结束面试' }))) return
    await runWithOverlay('加载中...', interviewApi.closeRoom({ roomId, listId }), {
      onDone: onClosed,
    })
  }

  return (
    <Card isFlush className="divide-y divide-line px-3">
      <div className="flex items-center justify-between py-2">
        <h2 className="font-medium text-base">远程面试</h2>
        <DangerButton size="small" buttonType="outline" isRound onPressed={close}>
          结束面试
        </DangerButton>
      </div>
      <div className="py-3">
        <div className="flex justify-between gap-2">
          <p>
            房间:
            <b className="block text-success text-xl">
              {roomId}-{listId}
            </b>
          </p>
          <p className="shrink-0 text-right">
            当前人数
            <b className={`block text-xl ${userCount < seats ? 'text-success' : 'text-danger'}`}>
              {userCount}/{seats}
            </b>
          </p>
        </div>
        <p className="mt-2 text-hint">创建时间: {format(createTime) ?? '--'}</p>
      </div>
      <div className="flex gap-2 whitespace-nowrap py-3">
        <PrimaryButton buttonType="outline" className="flex-1" onPressed={() => shareRoom(room)}>
          邀请阿姨/客户面试
        </PrimaryButton>
        <PrimaryButton buttonType="outline" className="flex-1" onPressed={() => enterRoom(room)}>
          进入面试
        </PrimaryButton>
      </div>
    </Card>
  )
}
