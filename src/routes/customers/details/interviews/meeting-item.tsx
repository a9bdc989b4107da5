import { push } from '#/common/navigation/navigator'
import { MeetingHeading } from '#/domains/interviews/meeting-heading'
import type { MeetingListItem } from '#/models/api/interview/meeting-content'
import { RowArrow } from '#/widgets/icons/row-arrow'

/** A past video interview in a card without margins. A tap opens it. */
export function MeetingItem({ meeting }: { meeting: MeetingListItem }) {
  const { roomId, listId, customerName, auntieName } = meeting
  return (
    <button
      type="button"
      className="block w-full p-3 text-left active:bg-hint/10"
      onClick={() => push('/interviews/meeting', { roomId, listId })}
    >
      <span className="flex items-center">
        <MeetingHeading meeting={meeting} />
        <RowArrow />
      </span>
      <span className="mt-2 flex justify-between gap-2 border-line border-t pt-2">
        <span className="truncate">客户: {customerName || '未录入'}</span>
        <span className="truncate">阿姨: {auntieName || '未录入'}</span>
      </span>
    </button>
  )
}
