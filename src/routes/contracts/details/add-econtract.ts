import { askForOutcome } from '#/common/loading/ask-for-outcome'
import { showToast } from '#/common/navigation/toast'
import { isSignedOut } from '#/common/session/failures'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { weChatUtils } from '#/common/sharing/wechat-utils'
import { RealNameStatus } from '#/models/values/real-name-status'
import { confirm } from '#/widgets/overlays/dialogs'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'

/** Opens WeChat to make an electronic contract, which takes a verified company with some left. */
export async function addEcontract(contractUnicode: string) {
  if (!(await runWithOverlay('查询中...', refreshCompany()))) return
  const { code = '', realNameStatus, econtractLeftCount = 0 } = profileNotifier.company ?? {}

  // The stored status may be out of date: a user who declines to verify goes on all the same.
  if (realNameStatus !== RealNameStatus.real && (await offerVerification(realNameStatus))) {
    await weChatUtils.launchQiyeRealName(code, 1)
  } else if (econtractLeftCount > 0) {
    await weChatUtils.launchCreateContract(contractUnicode, code)
    // Else whoever is back could take it for not made, and a second one costs as well.
    askForOutcome('contracts')
  } else {
    showToast('电子合同剩余数量不足，请联系您的专有客服咨询！')
  }
}

/** Where the service cannot be asked, what is stored will do. */
async function refreshCompany() {
  try {
    await profileNotifier.refresh()
  } catch (error) {
    if (isSignedOut(error)) throw error
  }
  return true
}

function offerVerification(status?: RealNameStatus) {
  switch (status) {
    case RealNameStatus.failed:
      return confirm('您企业实名认证失败，请重新进行认证？', { okText: '重新认证' })
    case RealNameStatus.waiting:
      return confirm('您企业实名认证正在审核，是否查看进度？', { okText: '查看进度' })
    default:
      return confirm('您企业未进行实名认证，现在开始认证？', { okText: '开始认证' })
  }
}
