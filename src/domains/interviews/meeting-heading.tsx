import { format } from '#/base/dates/dates'

/** Who held a video interview, and when. */
export function MeetingHeading({
  meeting,
}: {
  meeting: { staffName?: string; createTime?: Date }
}) {
  return (
    <span className="block min-w-0 flex-1">
      <span className="block text-base">{meeting.staffName}</span>
      <span className="block text-hint">{format(meeting.createTime, 'yyyy-MM-dd HH:mm')}</span>
    </span>
  )
}
