import { auntieApi } from '#/api/auntie-api'
import { push, pushPage } from '#/common/navigation/navigator'
import { rights } from '#/common/session/rights'
import { LogsScreen } from '#/domains/people/logs-screen'
import { setAuntieUrgentStatus } from '#/domains/people/set-urgent-status'
import { AuntieStatus } from '#/models/values/statuses'
import { shareResume } from '#/routes/aunties/sharing/share-resume'
import { confirm } from '#/widgets/overlays/dialogs'
import { MenuButton } from '#/widgets/overlays/popup-menu'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import History from '~icons/ph/clock-counter-clockwise'
import Eye from '~icons/ph/eye'
import EyeSlash from '~icons/ph/eye-slash'
import Lightning from '~icons/ph/lightning'
import Prohibit from '~icons/ph/prohibit'
import ShareNetwork from '~icons/ph/share-network'
import Star from '~icons/ph/star'
import StarFill from '~icons/ph/star-fill'
import Trash from '~icons/ph/trash'
import UserCheck from '~icons/ph/user-check'
import UserSwitch from '~icons/ph/user-switch'
import type { AuntieProps } from './load-auntie'
import { setAuntieStatus } from './set-auntie-status'

export function ResumeMenu({
  auntie,
  onChanged,
  onDeleted,
}: AuntieProps & { onDeleted: () => void }) {
  const { unicode } = auntie
  // What a tap makes of them; the entries' words come from here too.
  const favorite = !auntie.favorite
  const isShowcased = !auntie.isShowcased

  async function toggleFavorite() {
    await runWithOverlay('加载中...', auntieApi.favorite({ unicode, favorite }), {
      doneText: favorite ? '收藏成功' : '取消收藏成功',
      onDone: () => onChanged({ favorite }),
    })
  }

  async function toggleShowcase() {
    const call = auntieApi.showcase({ unicode, isShowcased })
    await runWithOverlay('加载中...', call, {
      doneText: isShowcased ? '微网站显示成功' : '微网站隐藏成功',
      onDone: () => onChanged({ isShowcased }),
    })
  }

  const showLogs = () =>
    pushPage(<LogsScreen title="阿姨资料修改记录" unicode={unicode} load={auntieApi.logs} />)

  async function ban() {
    if (await push('/evaluations/ban', { unicode })) onChanged({ status: AuntieStatus.banned })
  }

  async function setStatus(title?: string) {
    const status = await setAuntieStatus(auntie, title)
    if (status) onChanged({ status })
  }

  async function setUrgency() {
    const urgent = await setAuntieUrgentStatus(auntie)
    if (urgent) onChanged({ urgent })
  }

  async function remove() {
    if (!(await confirm('阿姨删除后将不可恢复\n确认是否删除？'))) return
    await runWithOverlay('加载中...', auntieApi.delete({ unicode }), {
      doneText: '删除成功',
      onDone: onDeleted,
    })
  }

  return (
    <MenuButton
      entries={[
        {
          label: favorite ? '收藏阿姨' : '取消收藏',
          icon: favorite ? Star : StarFill,
          onPressed: toggleFavorite,
        },
        {
          label: isShowcased ? '在微网站显示' : '在微网站隐藏',
          icon: isShowcased ? Eye : EyeSlash,
          onPressed: toggleShowcase,
        },
        { label: '分享阿姨', icon: ShareNetwork, onPressed: () => shareResume(unicode) },
        { label: '阿姨资料修改记录', icon: History, onPressed: showLogs },
        auntie.status === AuntieStatus.banned
          ? { label: '移出黑名单', icon: UserCheck, onPressed: () => setStatus('移出黑名单') }
          : { label: '列入黑名单', icon: Prohibit, onPressed: ban },
        { label: '修改阿姨状态', icon: UserSwitch, onPressed: () => setStatus() },
        { label: '修改紧急程度', icon: Lightning, onPressed: setUrgency },
        rights.deleteAunties() && {
          label: '删除阿姨',
          icon: Trash,
          isDanger: true,
          onPressed: remove,
        },
      ]}
    />
  )
}
