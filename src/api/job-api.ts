import { DetailsRequestContent, DetailsResponseContent } from '#/models/api/job/details-content'
import { IconsResponseContent } from '#/models/api/job/icons-content'
import { JobsResponseContent } from '#/models/api/job/jobs-content'
import { SaveRequestContent, SaveResponseContent } from '#/models/api/job/save-content'
import { SortRequestContent } from '#/models/api/job/sort-content'
import { endpoint, NoContent } from './client/endpoint'

const save = endpoint('employ/employsave', SaveRequestContent, SaveResponseContent, {
  changes: ['jobs'],
})

/** The catalogue of the services that the company sells. */
export const jobApi = {
  allJobs: endpoint('employ/employlist', NoContent, JobsResponseContent),
  icons: endpoint('employ/employimgs', NoContent, IconsResponseContent),
  details: endpoint('employ/employinfo', DetailsRequestContent, DetailsResponseContent),
  newJob: (job: Omit<SaveRequestContent, 'employcode'>) => save(job),
  updateJob: save,
  enableJob: (employcode: string) => save({ employcode, status: true }),
  disableJob: (employcode: string) => save({ employcode, status: false }),
  sort: endpoint('employ/employsort', SortRequestContent, NoContent, { changes: ['jobs'] }),
}
