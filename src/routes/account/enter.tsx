import { changes } from '#/api/client/changes'
import { wait } from '#/base/tasks/wait'
import { pages, preload, push, pushAndClear } from '#/common/navigation/navigator'
import { showToast } from '#/common/navigation/toast'
import { connectClient } from '#/common/session/connect-client'
import { isSignedOut } from '#/common/session/failures'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { profileUtils } from '#/common/session/profile-utils'
import { signInFailureText } from '#/common/session/sign-in'
import { askPush } from '#/platform/notices/push'
import { isIos } from '#/platform/platform'
import { exitApp } from '#/platform/window/exit-app'
import { showDialog } from '#/widgets/overlays/dialogs'
import { offerRestart } from './offer-restart'

/** Consent has to be given again when the privacy terms change. */
const privacyVersion = '20200927001'

/** So that the first screen does not flash by. */
const shortestStay = 1000

/** Asks for consent and signs in whoever was signed in before. */
export async function enter() {
  connectClient()
  preload(profileUtils.profile.token ? '/home' : '/login')
  while (!(await hasConsent())) {
    // An iPhone's app cannot end itself.
    if (!isIos) return exitApp()
    showToast('同意用户协议和隐私政策后才能使用')
  }
  await askPush(client => client.start())
  const [isSignedIn] = await Promise.all([autoLogin(), wait(shortestStay)])
  if (isStillHere()) await pushAndClear(isSignedIn ? '/home' : '/login')
  if (isStillHere()) await offerRestart()
}

const isStillHere = () => pages.root?.name === '/entrance'

async function hasConsent() {
  if (profileUtils.profile.lastPrivacyVersion === privacyVersion) return true
  const isAgreed = await showDialog('用户协议和隐私政策', <PrivacyQuestion />, [
    { text: '暂不使用', result: false, isDanger: true },
    { text: '同意', result: true },
  ])
  if (!isAgreed) return false
  profileUtils.profile.lastPrivacyVersion = privacyVersion
  profileUtils.persist()
  return true
}

async function autoLogin() {
  if (!profileUtils.profile.token) {
    // Who signed out without a network would go on getting the company's messages.
    void askPush(client => client.cleanTags())
    return false
  }
  try {
    // The company's lists may have changed since the last run.
    changes.announce('session')
    await profileNotifier.refresh()
    return true
  } catch (error) {
    if (isSignedOut(error)) profileUtils.forgetToken()
    showToast(signInFailureText(error, '登录发生未知错误: '))
    return false
  }
}

function PrivacyQuestion() {
  return (
    <p className="text-left">
      请您务必审慎阅读、充分理解“隐私政策”各条款，我们需要收集您的设备信息、操作日志等个人信息。您可以在“全部功能-&gt;关于我们”中查看、变更、删除个人信息并管理你的授权。您可阅读
      <button type="button" className="text-link" onClick={() => push('/privacy')}>
        《隐私政策和用户协议》
      </button>
      了解详细信息。如您同意，请点击“同意”开始接受我们的服务。
    </p>
  )
}
