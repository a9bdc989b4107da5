import {
  SetTagsRequestContent,
  SetUrgentStatusRequestContent,
} from '#/models/api/customer/marks-content'
import { QueryRequestContent, QueryResponseContent } from '#/models/api/customer/query-content'
import { endpoint, NoContent } from './endpoint'

/** Those who look for an auntie, from their first call on. */
export const customerApi = {
  query: endpoint('customer/customerlist', QueryRequestContent, QueryResponseContent),
  setUrgentStatus: endpoint('customer/seturgentstatus', SetUrgentStatusRequestContent, NoContent, {
    changes: ['customerMarks'],
  }),
  setTags: endpoint('customer/settag', SetTagsRequestContent, NoContent, {
    changes: ['customerMarks'],
  }),
}
