import { useState } from 'react'
import { captchaApi } from '#/api/captcha-api'
import { userApi } from '#/api/user-api'
import { ValueController } from '#/base/value-controller'
import { checkRequired } from '#/common/check-required'
import { errored } from '#/common/failures'
import type { RouteArguments } from '#/common/route-arguments'
import { showToast } from '#/common/toast'
import { AppBar } from '#/widgets/app-bar'
import { PrimaryButton } from '#/widgets/buttons'
import { runWithOverlay } from '#/widgets/run-with-overlay'
import { Screen } from '#/widgets/screen'
import { CaptchaInputTile } from '#/widgets/tiles/captcha-input-tile'
import { StringInputTile } from '#/widgets/tiles/input-tile'
import { PasswordInputTile } from '#/widgets/tiles/password-input-tile'
import { useEntry } from '#/widgets/use-entry'
import { useLeaveGuard } from '#/widgets/use-leave-guard'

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
