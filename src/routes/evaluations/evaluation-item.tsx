import type { ReactNode } from 'react'
import { evaluateApi } from '#/api/evaluate-api'
import { format } from '#/base/dates/dates'
import { palette } from '#/base/palette'
import { pushPage } from '#/common/navigation/navigator'
import { webAddress, withAppVersion } from '#/common/navigation/web-address'
import type { Evaluation } from '#/models/api/evaluate/evaluation-content'
import { AuntieStatus } from '#/models/values/statuses'
import { IconButton } from '#/widgets/controls/icon-button'
import { StatusBadge } from '#/widgets/controls/status-badge'
import { Card } from '#/widgets/frame/card'
import { PhotoGrid } from '#/widgets/media/photo-grid'
import { confirm } from '#/widgets/overlays/dialogs'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { WebScreen } from '#/widgets/web/web-screen'
import CaretRight from '~icons/ph/caret-right'
import CheckSquare from '~icons/ph/check-square-fill'
import Square from '~icons/ph/square'
import Trash from '~icons/ph/trash'
import { Score } from './scorer'

interface EvaluationItemProps {
  evaluation: Evaluation
  /** Names the auntie, in a list that is about more than one. */
  showAuntie?: boolean
  /** Gets the entry as the service has it now, or nothing once it is deleted. */
  onChanged: (evaluation: Evaluation | undefined) => void
}

/** A customer's comment, a remark of the staff, or a note on why she is on the blacklist. */
export function EvaluationItem(props: EvaluationItemProps) {
  return props.evaluation.banned ? <BanNote {...props} /> : <Comment {...props} />
}

function BanNote(props: EvaluationItemProps) {
  return (
    <Entry
      {...props}
      mark={<StatusBadge color={palette.grey}>{AuntieStatus.banned.name}</StatusBadge>}
    />
  )
}

const aspects = ['skill', 'manner', 'morals', 'duty'] as const

function Comment(props: EvaluationItemProps) {
  const { evaluation, onChanged } = props
  const { code, nickname = '', shown } = evaluation

  async function setShown() {
    const call = evaluateApi.setShown({ code, shown: !shown })
    await runWithOverlay('加载中...', call, {
      onDone: () => onChanged({ ...evaluation, shown: !shown }),
    })
  }

  async function remove() {
    if (!(await confirm('确认删除此条评价吗？'))) return
    await runWithOverlay('加载中...', evaluateApi.delete({ code }), {
      onDone: () => onChanged(undefined),
    })
  }

  function showDetails() {
    const address = withAppVersion(webAddress('/webapp/#/auntie/comment', encodeURIComponent(code)))
    void pushPage(<WebScreen title="评价/备注" address={address} />)
  }

  return (
    <Entry
      {...props}
      mark={<ResumeSwitch isOn={shown} onPressed={setShown} />}
      action={
        <IconButton label={`删除${nickname}的评价`} className="-mr-3 text-hint" onPressed={remove}>
          <Trash className="size-5" />
        </IconButton>
      }
    >
      <div className="grid grid-cols-2 gap-y-1">
        {aspects.map(aspect => (
          <Score key={aspect} aspect={aspect} value={evaluation[aspect]} />
        ))}
      </div>
      <button
        type="button"
        className="-mx-3 -my-2 flex min-h-11 items-center justify-end gap-0.5 px-3 active:bg-hint/10"
        onClick={showDetails}
      >
        查看更多
        <CaretRight className="size-4 text-hint" />
      </button>
    </Entry>
  )
}

function ResumeSwitch({ isOn, onPressed }: { isOn: boolean; onPressed: () => void }) {
  return (
    <button
      type="button"
      role="switch"
      aria-checked={isOn}
      className="flex min-h-11 shrink-0 items-center gap-1 active:opacity-60"
      onClick={onPressed}
    >
      {isOn ? (
        <CheckSquare className="size-5 text-accent" />
      ) : (
        <Square className="size-5 text-hint" />
      )}
      简历上是否显示
    </button>
  )
}

interface EntryProps extends EvaluationItemProps {
  /** At the end of the first line. */
  mark: ReactNode
  /** At the end of the last. */
  action?: ReactNode
  children?: ReactNode
}

function Entry({ evaluation, showAuntie, mark, action, children }: EntryProps) {
  const { nickname, auntieName, comment, banned, images, updateTime } = evaluation
  return (
    <Card isFlush className="divide-y divide-line px-3">
      <div className="flex min-h-11 items-center gap-2">
        <span className="flex-1 truncate text-base">评价者：{nickname}</span>
        {mark}
      </div>
      <div className="flex flex-col gap-2 py-2">
        {showAuntie && <h3 className="font-medium text-lg">阿姨：{auntieName}</h3>}
        <p className={`whitespace-pre-line ${banned ? 'text-danger' : ''}`}>{comment?.trim()}</p>
        {images.length > 0 && <PhotoGrid photos={images} />}
        {children}
      </div>
      <div className="flex min-h-11 items-center justify-between">
        <span className="text-hint">{format(updateTime, 'yyyy-MM-dd HH:mm')}</span>
        {action}
      </div>
    </Card>
  )
}
