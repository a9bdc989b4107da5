import { useState } from 'react'
import { useLoad } from '#/common/loading/use-load'
import { pushPage } from '#/common/navigation/navigator'
import type { Close } from '#/common/navigation/route-types'
import { jobUtils } from '#/common/reference/job-utils'
import type { Job } from '#/models/orders/job'
import { JobPrice } from '#/routes/orders/jobs/job-price'
import { AppBar } from '#/widgets/frame/app-bar'
import { EmptyView } from '#/widgets/frame/load-view'
import { Screen } from '#/widgets/frame/screen'
import { TabBar } from '#/widgets/frame/tab-bar'
import { TabPages } from '#/widgets/frame/tab-pages'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import Circle from '~icons/ph/circle'

/** Lets the user choose one of the packages and single services that are on sale. */
export function showJobPicker() {
  return pushPage<Job>(close => <JobPicker close={close} />)
}

function JobPicker({ close }: { close: Close<Job> }) {
  const [index, setIndex] = useState(0)
  return (
    <Screen header={<AppBar centerTitle title="选择服务项目" />}>
      <TabBar titles={['套餐服务', '单次服务']} index={index} onSelect={setIndex} />
      <TabPages index={index} onSwipe={setIndex}>
        <JobListView jobs={jobUtils.suiteJobs} onPicked={close} />
        <JobListView jobs={jobUtils.timesJobs} onPicked={close} />
      </TabPages>
    </Screen>
  )
}

interface JobListViewProps {
  jobs: () => Promise<Job[]>
  onPicked: (job: Job) => void
}

function JobListView({ jobs, onPicked }: JobListViewProps) {
  const loaded = useLoad({
    load() {
      // An order is taken at the prices of this moment, not at those in the cache.
      jobUtils.clearCache()
      return jobs()
    },
  })
  return (
    <ReloadableView loaded={loaded}>
      {jobs =>
        jobs.length ? (
          jobs.map(job => <JobItem key={job.code} job={job} onPressed={() => onPicked(job)} />)
        ) : (
          <EmptyView />
        )
      }
    </ReloadableView>
  )
}

function JobItem({ job, onPressed }: { job: Job; onPressed: () => void }) {
  return (
    <button
      type="button"
      className="flex min-h-12.5 shrink-0 items-center gap-2 border-line border-b bg-card p-3 text-left active:bg-hint/10"
      onClick={onPressed}
    >
      <Circle className="size-4 shrink-0 text-hint" />
      <span className="min-w-1/3 flex-1 text-base">{job.name}</span>
      <JobPrice job={job} />
    </button>
  )
}
