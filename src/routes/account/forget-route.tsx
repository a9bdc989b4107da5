import { useState } from 'react'
import { captchaApi } from '#/api/captcha-api'
import { userApi } from '#/api/user-api'
import { ValueController } from '#/base/value-controller'
import type { RouteArguments } from '#/common/navigation/route-arguments'
import { showToast } from '#/common/navigation/toast'
import { errored } from '#/common/session/failures'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { CaptchaInputTile } from '#/widgets/form/captcha-input-tile'
import { checkRequired } from '#/widgets/form/check-required'
import { StringInputTile } from '#/widgets/form/input-tile'
import { PasswordInputTile } from '#/widgets/form/password-input-tile'
import { useLeaveGuard } from '#/widgets/form/use-leave-guard'
import { AppBar } from '#/widgets/frame/app-bar'
import { Screen } from '#/widgets/frame/screen'
import { useEntry } from '#/widgets/frame/use-entry'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'

/** Sets a new password with a code that comes by text message. */
export function ForgetRoute({ args }: { args: RouteArguments['/forget'] }) {
  const { close } = useEntry()
  const [mobile] = useState(() => new ValueController(args?.mobile?.trim()))
  const [captcha] = useState(() => new ValueController<string>())
  const [password] = useState(() => new ValueController<string>())

  useLeaveGuard([captcha, password])

  async function onResetPassword() {
    const request = {
      mobile: mobile.value,
      captcha: captcha.value,
      // The sign-in trims it as well.
      newpassword: password.value?.trim(),
    }
    const isComplete = checkRequired(
      [request.mobile, '请输入手机号'],
      [request.captcha, '请输入验证码'],
      [request.newpassword, '请输入新密码'],
    )
    if (!isComplete) return
    const isReset = await runWithOverlay(
      '正在设置新密码...',
      userApi.resetPassword(request),
      errored,
    )
    if (!isReset) return
    showToast('新密码设置成功')
    close()
  }

  return (
    <Screen header={<AppBar plain title="忘记密码" />} className="bg-card px-2">
      <div className="divide-y divide-line border-line border-b">
        <StringInputTile
          controller={mobile}
          hintText="请输入手机号码"
          keyboardType="tel"
          autoComplete="username"
          textAlign="start"
          onValueChanged={() => mobile.notifyListeners()}
        />
        <CaptchaInputTile
          controller={captcha}
          mobile={mobile}
          sendCaptcha={captchaApi.sendResetPwdSms}
          textAlign="start"
        />
        <PasswordInputTile
          controller={password}
          hintText="请设置新密码(字母或数字)"
          autoComplete="new-password"
          textAlign="start"
        />
      </div>
      <PrimaryButton className="mt-6.25 h-12.5 shrink-0 text-lg" onPressed={onResetPassword}>
        完 成
      </PrimaryButton>
    </Screen>
  )
}
