import { useState } from 'react'
import { captchaApi } from '#/api/captcha-api'
import { userApi } from '#/api/user-api'
import { ValueController } from '#/base/value-controller'
import { showToast } from '#/common/navigation/toast'
import { errored } from '#/common/session/failures'
import { CaptchaInputTile } from '#/widgets/form/captcha-input-tile'
import { checkRequired } from '#/widgets/form/check-required'
import { StringInputTile } from '#/widgets/form/input-tile'
import { PasswordInputTile } from '#/widgets/form/password-input-tile'
import { useLeaveGuard } from '#/widgets/form/use-leave-guard'
import { AppBar } from '#/widgets/frame/app-bar'
import { BottomButton } from '#/widgets/frame/bottom-button'
import { Screen } from '#/widgets/frame/screen'
import { useEntry } from '#/widgets/frame/use-entry'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'

/** Opens an account for a company and whoever runs it. */
export function RegisterRoute() {
  const { close } = useEntry()
  const [tiles] = useState(() => ({
    companyName: new ValueController<string>(),
    manager: new ValueController<string>(),
    mobile: new ValueController<string>(),
    captcha: new ValueController<string>(),
    password: new ValueController<string>(),
    address: new ValueController<string>(),
    referrer: new ValueController<string>(),
  }))

  useLeaveGuard(Object.values(tiles))

  async function onRegister() {
    const company = {
      companyname: tiles.companyName.value,
      bossname: tiles.manager.value,
      mobile: tiles.mobile.value,
      captcha: tiles.captcha.value,
      // The sign-in trims it as well.
      password: tiles.password.value?.trim(),
      address: tiles.address.value,
      recommend: tiles.referrer.value,
    }
    const isComplete = checkRequired(
      [company.companyname, '请输入公司完整名称'],
      [company.bossname, '请输入公司负责人姓名'],
      [company.mobile, '请输入负责人手机号'],
      [company.captcha, '请输入验证码'],
      [company.password, '请设置负责人登录密码'],
    )
    if (!isComplete) return
    const registered = await runWithOverlay('正在注册新公司...', userApi.register(company), errored)
    if (!registered) return
    showToast('注册成功')
    close()
  }

  return (
    <Screen
      header={<AppBar plain title="家政公司注册" />}
      footer={<BottomButton onPressed={onRegister}>完 成</BottomButton>}
      className="bg-card px-2"
    >
      <div className="divide-y divide-line border-line border-b">
        <StringInputTile
          label="公司全称"
          required
          controller={tiles.companyName}
          hintText="请输入公司完整名称"
          autoComplete="organization"
        />
        <StringInputTile
          label="管理员姓名"
          required
          controller={tiles.manager}
          hintText="请输入公司负责人姓名"
          autoComplete="name"
        />
        <StringInputTile
          label="手机号"
          required
          controller={tiles.mobile}
          hintText="请输入负责人手机号"
          keyboardType="tel"
          autoComplete="username"
          onValueChanged={() => tiles.mobile.notifyListeners()}
        />
        <CaptchaInputTile
          label="验证码"
          required
          controller={tiles.captcha}
          mobile={tiles.mobile}
          sendCaptcha={captchaApi.sendRegisterSms}
        />
        <PasswordInputTile
          label="密码"
          required
          controller={tiles.password}
          hintText="请设置负责人登录密码(数字或字母)"
          autoComplete="new-password"
        />
        <StringInputTile
          label="门店地址"
          required
          controller={tiles.address}
          hintText="请输入门店地址"
        />
        <StringInputTile label="推荐人" controller={tiles.referrer} hintText="推荐人姓名" />
      </div>
      <p className="text-balance py-4 text-center text-danger text-xs">
        家政公司的员工老师，如需开通账号，请联系公司负责人
      </p>
    </Screen>
  )
}
