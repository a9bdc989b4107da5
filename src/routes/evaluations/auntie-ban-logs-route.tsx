import { evaluateApi } from '#/api/evaluate-api'
import { useNotifier } from '#/base/state/use-notifier'
import { usePagedList } from '#/common/loading/use-paged-list'
import { push } from '#/common/navigation/navigator'
import type { RouteProps } from '#/common/navigation/route-types'
import { evaluationTypes } from '#/models/api/evaluate/evaluation-content'
import { AppBar } from '#/widgets/frame/app-bar'
import { BottomButton } from '#/widgets/frame/bottom-button'
import { Screen } from '#/widgets/frame/screen'
import { RowArrow } from '#/widgets/icons/row-arrow'
import { PagedListView } from '#/widgets/lists/paged-list-view'
import { NetworkPicture } from '#/widgets/media/network-picture'
import { EvaluationItem } from './evaluation-item'

/** Why one auntie is on the blacklist. */
export function AuntieBanLogsRoute({
  args: { unicode, name, avatar },
}: RouteProps<'/evaluations/banlogs'>) {
  const notes = usePagedList({
    load: ({ page, limit }) =>
      evaluateApi.evaluations({ page, limit, unicode, type: evaluationTypes.ban }),
    keyOf: ({ code }) => code,
    on: ['comments'],
  })
  const isLoaded = useNotifier(notes, ({ isAnswered }) => isAnswered)

  const addNote = () => push('/evaluations/ban', { unicode, title: '添加黑名单记录' })
  const auntie = (
    <button
      type="button"
      className="flex min-h-12.5 shrink-0 items-center gap-2 bg-card px-3 text-left text-lg active:bg-hint/10"
      onClick={() => push('/aunties/resume', { unicode })}
    >
      阿姨：
      <NetworkPicture address={avatar} className="size-6 rounded" fallback=" " />
      <span className="flex-1 truncate font-medium">{name}</span>
      <RowArrow />
    </button>
  )

  return (
    <Screen
      header={<AppBar centerTitle title="黑名单记录" />}
      footer={isLoaded && <BottomButton onPressed={addNote}>添加记录</BottomButton>}
    >
      <PagedListView
        list={notes}
        header={isLoaded && auntie}
        gap={8}
        // Without notes her name stands alone.
        placeholder={isLoaded ? false : undefined}
      >
        {note => (
          <EvaluationItem
            evaluation={note}
            onChanged={changed => notes.changeRow(note.code, () => changed)}
          />
        )}
      </PagedListView>
    </Screen>
  )
}
