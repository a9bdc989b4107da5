import { insuranceApi } from '#/api/insurance-api'
import { showToast } from '#/common/navigation/toast'
import { showAuntiesPicker } from '#/domains/aunties/aunties-picker'
import { type CardHolder, holderText } from '#/domains/purchases/card-holder'
import { confirm } from '#/widgets/overlays/dialogs'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { showKeyedListPicker } from '#/widgets/pickers/keyed-list-picker'
import { hasLeft, isExpired, type Policy, substituted } from './policy'

/** Replaces aunties of a policy by as many others. Gives the policy as it is afterwards. */
export async function applySubstitute(policy: Policy) {
  // Its card may have been drawn before it ended.
  if (isExpired(policy)) return refuse('保单已过期')
  const covered = policy.aunties.filter(auntie => !hasLeft(auntie))
  if (!covered.length) return refuse('保单中没有在保的阿姨')

  const outgoing =
    covered.length === 1
      ? covered
      : await showKeyedListPicker({
          title: '请选择下保的阿姨',
          items: covered,
          itemFormatter: holderText,
          namesOf: 'people',
          maxSelection: covered.length,
        })
  if (!outgoing?.length) return

  const canPick = ({ cardId }: CardHolder) => {
    const isOutgoing = !!cardId && outgoing.some(auntie => auntie.cardId === cardId)
    if (isOutgoing) showToast('这个阿姨是将被替换的，请选择其他阿姨')
    return !isOutgoing
  }
  const incoming = await showAuntiesPicker({
    title: '请选择上保的阿姨',
    maxSelection: outgoing.length,
    canPick,
  })
  // Where one tap picks and closes, the picker has not asked.
  if (!incoming?.length || !incoming.every(canPick)) return
  if (incoming.length !== outgoing.length) return refuse('换人上保的阿姨数量必须一样')

  const question = `确认申请更换阿姨，\r\n将阿姨:${names(outgoing)}, 更换为${names(incoming)}?`
  if (!(await confirm(question, { message: '申请提交后，不可撤销。' }))) return

  const answer = await runWithOverlay(
    '加载中...',
    insuranceApi.applySubstitute({
      insuranceId: policy.id,
      oldAuntieIds: outgoing.map(({ id }) => id),
      newAunties: incoming.map(({ unicode }) => unicode),
    }),
    { doneText: '换人申请成功' },
  )
  return answer && substituted(policy, outgoing, answer.aunties)
}

const names = (aunties: readonly CardHolder[]) => aunties.map(holderText).join(',')

function refuse(reason: string): undefined {
  showToast(reason)
}
