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
import { endpoint, NoContent } from './client/endpoint'

/** Interviews of aunties with customers, and the video rooms in which some of them are held. */
export const interviewApi = {
  interviews: endpoint(
    'meeting/interviewlist',
    InterviewListRequestContent,
    InterviewListResponseContent,
  ),
  newInterview: endpoint('customer/interviewadd', NewInterviewRequestContent, NoContent, {
    changes: ['interviews'],
  }),
  setInterviewStatus: endpoint(
    'meeting/setinterviewstatus',
    SetInterviewStatusRequestContent,
    NoContent,
    { changes: ['interviews'] },
  ),

  /** Each member of staff has one room at most. */
  loadRoom: endpoint('meeting/getroom', NoContent, LoadRoomResponseContent),
  createRoom: endpoint('meeting/create', CreateRoomRequestContent, NoContent, {
    changes: ['interviewRoom'],
  }),
  closeRoom: endpoint('meeting/closeroom', OpeningContent, NoContent, {
    changes: ['interviewRoom', 'meetings'],
  }),

  meetingDetails: endpoint('meeting/historydetail', OpeningContent, MeetingDetailsResponseContent),
  attachMeetingUser: endpoint('meeting/detailsave', AttachMeetingUserRequestContent, NoContent, {
    changes: ['meetings'],
  }),
}
