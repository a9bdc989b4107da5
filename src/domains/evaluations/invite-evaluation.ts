import { evaluateApi } from '#/api/evaluate-api'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { shareUrl } from '#/widgets/share/common-share-route'

interface Invitation {
  unicode: string
  /** What the invitation calls her. */
  name?: string
  /** The address that shows her photo. */
  avatar?: string
}

/** Makes a link at which a customer can comment on an auntie, and offers ways to pass it on. */
export async function inviteEvaluation({ unicode, name = '', avatar }: Invitation) {
  const call = evaluateApi.createEvaluationUrl({ unicode })
  const url = (await runWithOverlay('创建邀请链接。。。', call))?.url
  if (!url) return

  const own = profileNotifier.company?.wxShare
  const description = own?.enabledEvaluationDesc
    ? (own.evaluationDesc ?? '')
    : `为了给您提供更好的服务，请您对${name}的服务做一下评价吧～`
  await shareUrl({
    actions: ['session', 'timeline', 'sms'],
    wxUrl: url,
    wxTitle: '雇主评价',
    wxDescription: description,
    wxUrlImage: avatar,
    smsContent: description + url,
    copiesFailedSms: false,
    debugText: `${description}${url} ${avatar ?? ''}`,
  })
}
