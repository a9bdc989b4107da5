import {
  InterviewListRequestContent,
  InterviewListResponseContent,
  NewInterviewRequestContent,
  SetInterviewStatusRequestContent,
} from '#/models/api/interview/interview-content'
import {
  AttachMeetingUserRequestContent,
  MeetingDetailsResponseContent,
} from '#/models/api/interview/meeting-content'
import {
  CreateRoomRequestContent,
  LoadRoomResponseContent,
  OpeningContent,
} from '#/models/api/interview/room-content'
import { NoContent, question, save, setting } from './client/endpoint'

/** Interviews of aunties with customers, and the video rooms in which some of them are held. */
export const interviewApi = {
  interviews: question(
    'meeting/interviewlist',
    InterviewListRequestContent,
    InterviewListResponseContent,
  ),
  newInterview: save('customer/interviewadd', NewInterviewRequestContent, NoContent, [
    'interviews',
  ]),
  setInterviewStatus: setting('meeting/setinterviewstatus', SetInterviewStatusRequestContent, [
    'interviews',
  ]),

  /** Each member of staff has one room at most. */
  loadRoom: question('meeting/getroom', NoContent, LoadRoomResponseContent),
  createRoom: save('meeting/create', CreateRoomRequestContent, NoContent, ['interviewRoom']),
  closeRoom: save('meeting/closeroom', OpeningContent, NoContent, ['interviewRoom', 'meetings']),

  meetingDetails: question('meeting/historydetail', OpeningContent, MeetingDetailsResponseContent),
  attachMeetingUser: save('meeting/detailsave', AttachMeetingUserRequestContent, NoContent, [
    'meetings',
  ]),
}
