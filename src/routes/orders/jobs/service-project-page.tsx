import { jobApi } from '#/api/job-api'
import { useOnOpen } from '#/base/use-on-open'
import { useLoad } from '#/common/loading/use-load'
import { preload, push } from '#/common/navigation/navigator'
import { jobUtils } from '#/common/reference/job-utils'
import type { Job } from '#/models/orders/job'
import { same } from '#/models/values/codes'
import { AddButton } from '#/widgets/controls/bar-buttons'
import { AppBar } from '#/widgets/frame/app-bar'
import { CardStack } from '#/widgets/frame/card'
import { EmptyView } from '#/widgets/frame/load-view'
import { Screen } from '#/widgets/frame/screen'
import { OrderedRows } from '#/widgets/lists/ordered-rows'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import type { Move } from '#/widgets/lists/reorderable'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { JobItem } from './job-item'

/** Not from the cache: colleagues keep the same catalogue. */
function loadCatalogue() {
  jobUtils.clearCache()
  return jobUtils.allJobs()
}

const saveMove = ({ moved, target, before }: Move<Job>) =>
  jobApi.sort({ code: moved.code, isBefore: before, neighbourCode: target.code })

/** What the company sells. The list takes changes over as they are made, so that no row jumps. */
export function ServiceProjectPage() {
  const loaded = useLoad({ load: loadCatalogue, on: ['jobs'] })
  const { data: jobs, change } = loaded
  useOnOpen(() => preload('/orders/jobs/edit'))

  const replace = (changed: Job) =>
    change(jobs => jobs.map(job => (same(job, changed) ? changed : job)))

  async function add() {
    const job = await push('/orders/jobs/new')
    if (job) change(jobs => [...jobs, job])
  }

  async function edit({ code = '' }: Job) {
    const job = await push('/orders/jobs/edit', { code })
    if (job) replace(job)
  }

  async function setStatus(job: Job, status: boolean) {
    const save = status ? jobApi.enableJob : jobApi.disableJob
    await runWithOverlay('正在保存状态', save(job.code ?? ''), {
      doneText: `${job.name}已${status ? '启用' : '禁用'}`,
      onDone: () => replace({ ...job, status }),
    })
  }

  const addButton = <AddButton label="添加服务项目" onPressed={add} />
  return (
    <Screen header={<AppBar centerTitle title="查看服务项目" actions={addButton} />}>
      {jobs ? (
        <>
          <p className="text-balance break-keep px-3 pt-2.5 text-center text-hint text-xs">
            开通服务项目后即会显示在微网站、阿姨类型、合同类型等界面。
          </p>
          <CardStack>
            <OrderedRows
              rows={jobs}
              keyOf={({ code = '' }) => code}
              save={saveMove}
              onSaved={jobs => change(() => jobs)}
            >
              {job => (
                <JobItem
                  job={job}
                  onPressed={() => edit(job)}
                  onStatusChanged={status => setStatus(job, status)}
                />
              )}
            </OrderedRows>
          </CardStack>
          {!jobs.length && <EmptyView />}
        </>
      ) : (
        <ReloadableView loaded={loaded} />
      )}
    </Screen>
  )
}
