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
import { NoContent, question, save, setting } from './client/endpoint'

const postFollow = save('customer/contactsave', PostFollowRequestContent, NoContent, ['customers'])
const setStatus = setting('customer/contactsave', PostFollowRequestContent, ['customers'])

/** The service marks both sides of an open complaint: nobody can choose that mark. */
const complaining = ['complaints', 'aunties', 'customers'] as const

/** Those who look for an auntie, from their first call on. */
export const customerApi = {
  query: question('customer/customerlist', QueryRequestContent, QueryResponseContent),
  details: question('customer/detail', CustomerContent, DetailsResponseContent),
  save: save('customer/saveinfo', SaveRequestContent, NoContent, ['customers'], {
    varying: ['idcardImagePath'],
  }),
  delete: save('customer/delcustomer', CustomerContent, NoContent, ['customers']),
  setUrgentStatus: setting('customer/seturgentstatus', SetUrgentStatusRequestContent, [
    'customers',
  ]),
  setTags: setting('customer/settag', SetTagsRequestContent, ['customers']),
  logs: question('customer/loglist', CustomerContent, LogsResponseContent),
  births: question('customer/birthlist', BirthListRequestContent, BirthListResponseContent),

  follows: question('customer/contactlist', FollowListRequestContent, FollowListResponseContent),
  /** `status` is for the new one that the user has picked along with it, if any. */
  postFollowText: (unicode: string, comment: string, status?: CustomerStatus) =>
    postFollow({ unicode, type: followTypes.text, status, comment }),
  postFollowImage: (unicode: string, paths: readonly string[]) =>
    postFollow({ unicode, type: followTypes.photos, comment: paths.join(',') }),
  postFollowStatus: (unicode: string, status: CustomerStatus) =>
    setStatus({ unicode, type: followTypes.text, status, comment: `修改状态为${status.name}` }),

  interviews: question(
    'customer/interviewlist',
    CustomerInterviewListRequestContent,
    CustomerInterviewListResponseContent,
  ),
  meetings: question('meeting/historylist', MeetingListRequestContent, MeetingListResponseContent),

  complaints: question(
    'customer/complaintlist',
    ComplaintListRequestContent,
    ComplaintListResponseContent,
  ),
  complaintDetails: question('customer/complaintdetail', ComplaintDetailsRequestContent, Complaint),
  newComplaint: save('customer/complaintadd', NewComplaintRequestContent, NoContent, complaining),
  processComplaint: save(
    'customer/complaintprocess',
    ProcessComplaintRequestContent,
    NoContent,
    complaining,
  ),
}
