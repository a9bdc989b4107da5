import { insuranceApi } from '#/api/insurance-api'
import { httpAddress } from '#/base/http-address'
import { pushPage } from '#/common/navigation/navigator'
import { showToast } from '#/common/navigation/toast'
import { profileUtils } from '#/common/session/profile-utils'
import { showAuntiesPicker } from '#/domains/aunties/aunties-picker'
import { type CardHolder, holderText } from '#/domains/purchases/card-holder'
import { payOnPage } from '#/routes/insurances/pay-on-page'
import { ValueRow } from '#/widgets/frame/value-row'
import { confirm } from '#/widgets/overlays/dialogs'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { showKeyedListPicker } from '#/widgets/pickers/keyed-list-picker'
import { WebPageRoute } from '#/widgets/web/web-page-route'
import {
  coverText,
  documentTitle,
  hasLeft,
  isExpired,
  type Policy,
  productTitle,
  substituted,
} from './policy'

export function payAgain(policy: Policy) {
  return payOnPage({
    summary: (
      <div className="px-1 pt-4 pb-3">
        <ValueRow label="保险名称：">{productTitle(policy)}</ValueRow>
        <ValueRow label="生效日期：">{coverText(policy)}</ValueRow>
        <ValueRow label="支付金额：">
          <b className="text-base leading-5">
            ￥<span className="text-danger">{policy.money?.toFixed(2) ?? '--'}</span> 元
          </b>
        </ValueRow>
        <ValueRow label="被保人：">{policy.aunties.map(holderText).join('、')}</ValueRow>
      </div>
    ),
    loadingText: '加载中...',
    policy: async () => policy,
  })
}

export function showDocument(policy: Policy, kind: '电子保单' | '电子发票', address: string) {
  const title = documentTitle(policy, kind)
  return pushPage(
    <WebPageRoute
      pageUrl={inViewer(address)}
      pageTitle={title}
      shareActions={['session', 'sms', 'clipboard']}
      shareTitle={title}
      shareDescription={`点击查看${kind}详情`}
      shareSmsText={`${title}，${address}`}
    />,
  )
}

/** Not every web view shows a PDF by itself; the file host has a page that does. */
function inViewer(file: string) {
  const host = profileUtils.profile.system?.fileurl
  if (!host || !httpAddress(host)) return file
  return new URL(`/pdfviewer/web/viewer.html?${new URLSearchParams({ file })}`, host).href
}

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
  )
  if (!answer) return
  showToast('换人申请成功')
  return substituted(policy, outgoing, answer.aunties)
}

const names = (aunties: readonly CardHolder[]) => aunties.map(holderText).join(',')

function refuse(reason: string): undefined {
  showToast(reason)
}
