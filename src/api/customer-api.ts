import { BirthListRequestContent } from '#/models/api/auntie/duties-content'
import { LogsResponseContent } from '#/models/api/auntie/logs-content'
import { BirthListResponseContent } from '#/models/api/customer/birth-list-content'
import {
  Complaint,
  ComplaintDetailsRequestContent,
  ComplaintListRequestContent,
  ComplaintListResponseContent,
  NewComplaintRequestContent,
  ProcessComplaintRequestContent,
} from '#/models/api/customer/complaint-content'
import { CustomerContent } from '#/models/api/customer/customer-content'
import { DetailsResponseContent, SaveRequestContent } from '#/models/api/customer/details-content'
import {
  FollowListRequestContent,
  FollowListResponseContent,
  followTypes,
  PostFollowRequestContent,
} from '#/models/api/customer/follows-content'
import {
  SetTagsRequestContent,
  SetUrgentStatusRequestContent,
} from '#/models/api/customer/marks-content'
import { QueryRequestContent, QueryResponseContent } from '#/models/api/customer/query-content'
import {
  CustomerInterviewListRequestContent,
  CustomerInterviewListResponseContent,
} from '#/models/api/interview/interview-content'
import {
  MeetingListRequestContent,
  MeetingListResponseContent,
} from '#/models/api/interview/meeting-content'
import type { CustomerStatus } from '#/models/values/statuses'
import { endpoint, NoContent } from './client/endpoint'

const postFollow = endpoint('customer/contactsave', PostFollowRequestContent, NoContent, {
  changes: ['customerMarks'],
})

/** Those who look for an auntie, from their first call on. */
export const customerApi = {
  query: endpoint('customer/customerlist', QueryRequestContent, QueryResponseContent),
  details: endpoint('customer/detail', CustomerContent, DetailsResponseContent),
  save: endpoint('customer/saveinfo', SaveRequestContent, NoContent, { changes: ['customers'] }),
  delete: endpoint('customer/delcustomer', CustomerContent, NoContent, { changes: ['customers'] }),
  setUrgentStatus: endpoint('customer/seturgentstatus', SetUrgentStatusRequestContent, NoContent, {
    changes: ['customerMarks'],
  }),
  setTags: endpoint('customer/settag', SetTagsRequestContent, NoContent, {
    changes: ['customerMarks'],
  }),
  logs: endpoint('customer/loglist', CustomerContent, LogsResponseContent),
  births: endpoint('customer/birthlist', BirthListRequestContent, BirthListResponseContent),

  follows: endpoint('customer/contactlist', FollowListRequestContent, FollowListResponseContent),
  postFollowText: (unicode: string, comment: string, status: CustomerStatus) =>
    postFollow({ unicode, type: followTypes.text, status, comment }),
  postFollowImage: (unicode: string, paths: readonly string[], status: CustomerStatus) =>
    postFollow({ unicode, type: followTypes.photos, status, comment: paths.join(',') }),
  postFollowStatus: (unicode: string, status: CustomerStatus) =>
    postFollow({ unicode, type: followTypes.text, status, comment: `修改状态为${status.name}` }),

  interviews: endpoint(
    'customer/interviewlist',
    CustomerInterviewListRequestContent,
    CustomerInterviewListResponseContent,
  ),
  meetings: endpoint('meeting/historylist', MeetingListRequestContent, MeetingListResponseContent),

  complaints: endpoint(
    'customer/complaintlist',
    ComplaintListRequestContent,
    ComplaintListResponseContent,
  ),
  complaintDetails: endpoint('customer/complaintdetail', ComplaintDetailsRequestContent, Complaint),
  newComplaint: endpoint('customer/complaintadd', NewComplaintRequestContent, NoContent, {
    changes: ['complaints'],
  }),
  processComplaint: endpoint(
    'customer/complaintprocess',
    ProcessComplaintRequestContent,
    NoContent,
    { changes: ['complaints'] },
  ),
}
