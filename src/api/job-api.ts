import { DetailsRequestContent, DetailsResponseContent } from '#/models/api/job/details-content'
import { IconsResponseContent } from '#/models/api/job/icons-content'
import { JobsResponseContent } from '#/models/api/job/jobs-content'
import { SaveRequestContent, SaveResponseContent } from '#/models/api/job/save-content'
import { SortRequestContent } from '#/models/api/job/sort-content'
import { NoContent, question, save, setting } from './client/endpoint'

const saveJob = save('employ/employsave', SaveRequestContent, SaveResponseContent, ['jobs'])
const setStatus = setting('employ/employsave', SaveRequestContent, ['jobs'])

/** The catalogue of the services that the company sells. */
export const jobApi = {
  allJobs: question('employ/employlist', NoContent, JobsResponseContent),
  icons: question('employ/employimgs', NoContent, IconsResponseContent),
  details: question('employ/employinfo', DetailsRequestContent, DetailsResponseContent),
  newJob: (job: Omit<SaveRequestContent, 'code'>) => saveJob(job),
  updateJob: saveJob,
  enableJob: (code: string) => setStatus({ code, status: true }),
  disableJob: (code: string) => setStatus({ code, status: false }),
  sort: setting('employ/employsort', SortRequestContent, ['jobs']),
}
