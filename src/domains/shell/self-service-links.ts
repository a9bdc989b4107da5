import { webAddress } from '#/common/navigation/web-address'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { shareUrl } from '#/widgets/share/common-share-route'

/** The link under which aunties enter themselves. */
export function shareRegistration() {
  const { company, user } = profileNotifier
  return shareLink(
    '填写简历找工作',
    '推荐大家加入这个家政公司，工作多，工资高。',
    webAddress('/webapp/#/join', user?.unicode, company?.code),
  )
}

/** The link under which customers say whom they need. */
export function shareRequirementForm() {
  const { company, user } = profileNotifier
  return shareLink(
    `需求登记表(${company?.name ?? ''})`,
    '您好，请填写您的用人需求。我们将尽快为您挑选合适的服务人员。',
    webAddress('/webapp/#/contact', company?.code, user?.unicode, '1007'),
  )
}

function shareLink(wxTitle: string, wxDescription: string, wxUrl: string) {
  return shareUrl({
    actions: ['session', 'timeline', 'sms', 'clipboard'],
    smsContent: wxDescription + wxUrl,
    wxTitle,
    wxDescription,
    wxUrl,
    wxUrlImage: profileNotifier.company?.logoImage,
  })
}
