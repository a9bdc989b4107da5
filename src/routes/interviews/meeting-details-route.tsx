import { interviewApi } from '#/api/interview-api'
import { useLoad } from '#/common/loading/use-load'
import type { RouteProps } from '#/common/navigation/route-types'
import { showAuntiesPicker } from '#/domains/aunties/aunties-picker'
import { showCustomersPicker } from '#/domains/customers/customers-picker'
import { MeetingHeading } from '#/domains/interviews/meeting-heading'
import type { AttachMeetingUserRequestContent } from '#/models/api/interview/meeting-content'
import type { Opening } from '#/models/api/interview/room-content'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { AppBar } from '#/widgets/frame/app-bar'
import { Card, CardStack } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { NetworkPicture } from '#/widgets/media/network-picture'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'

/** One past video interview. The room knows only nicknames: the staff add whom it was about. */
export function MeetingDetailsRoute({ args: opening }: RouteProps<'/interviews/meeting'>) {
  const loaded = useLoad({
    load: interviewApi.meetingDetails,
    query: opening,
    on: ['meetings'],
  })

  async function attach(side: Omit<AttachMeetingUserRequestContent, keyof Opening>) {
    const call = interviewApi.attachMeetingUser({ ...opening, ...side })
    await runWithOverlay('正在保存...', call, {
      onDone: () => loaded.change(meeting => ({ ...meeting, ...side })),
    })
  }

  async function pickCustomer() {
    const [customer] = (await showCustomersPicker({ maxSelection: 1 })) ?? []
    if (customer) await attach({ customerUnicode: customer.unicode, customerName: customer.name })
  }

  async function pickAuntie() {
    const [auntie] = (await showAuntiesPicker({ maxSelection: 1 })) ?? []
    if (auntie) await attach({ auntieUnicode: auntie.unicode, auntieName: auntie.name })
  }

  return (
    <Screen header={<AppBar centerTitle title="视频面试详情" />}>
      <ReloadableView loaded={loaded}>
        {meeting => (
          <CardStack>
            <Card>
              <MeetingHeading meeting={meeting} />
              <div className="mt-2 grid grid-cols-2 divide-x divide-line border-line border-t pt-3">
                <Side
                  label="客户"
                  name={meeting.customerName}
                  isKnown={!!meeting.customerUnicode}
                  onPick={pickCustomer}
                />
                <Side
                  label="阿姨"
                  name={meeting.auntieName}
                  isKnown={!!meeting.auntieUnicode}
                  onPick={pickAuntie}
                />
              </div>
            </Card>
            <Card isFlush title="视频面试人员信息">
              <ul className="px-3">
                {meeting.users.map(({ nickname, avatar }, place) => (
                  // biome-ignore lint/suspicious/noArrayIndexKey: two may have the same nickname
                  <li key={place} className="flex items-center gap-2 border-line border-t py-2">
                    <NetworkPicture address={avatar} className="size-10 rounded-full" />
                    {nickname}
                  </li>
                ))}
              </ul>
            </Card>
          </CardStack>
        )}
      </ReloadableView>
    </Screen>
  )
}

interface SideProps {
  label: string
  name?: string
  isKnown: boolean
  onPick: () => void
}

function Side({ label, name, isKnown, onPick }: SideProps) {
  return (
    <div className="flex flex-col items-center justify-between gap-2 px-2 text-center">
      <span>
        {label}：{name}
      </span>
      <PrimaryButton size="small" buttonType="outline" className="min-w-20" onPressed={onPick}>
        {isKnown ? '修改' : '添加'}
        <span className="sr-only">{label}</span>
      </PrimaryButton>
    </div>
  )
}
