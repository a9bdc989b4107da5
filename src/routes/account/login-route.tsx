import { useRef, useState } from 'react'
import { useNotifier } from '#/base/state/use-notifier'
import { pages, preload, push, pushAndClear } from '#/common/navigation/navigator'
import { showToast } from '#/common/navigation/toast'
import { versionText } from '#/common/session/global'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { forgetPictures } from '#/common/session/profile-utils'
import { signIn, signInFailureText } from '#/common/session/sign-in'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import { PasswordInputTile } from '#/widgets/form/inputs/password-input-tile'
import { useForm } from '#/widgets/form/use-form'
import { Screen } from '#/widgets/frame/screen'
import { useLayer } from '#/widgets/frame/use-layer'
import { showLoading } from '#/widgets/overlays/dialogs'
import Lock from '~icons/ph/lock-simple'
import User from '~icons/ph/user'
import { LogoHeader } from './logo-header'

export function LoginRoute() {
  const { mobile, password } = useForm<{ mobile: string; password: string }>({
    mobile: profileNotifier.lastLogin?.trim() || undefined,
  }).rows
  const passwordField = useRef<HTMLInputElement & HTMLTextAreaElement>(null)
  const version = useNotifier(profileNotifier, ({ debugMode }) => versionText(debugMode))

  // A token can end at any time: what its user was doing then waits below, and for nobody else.
  const layer = useLayer()
  const [lastUser] = useState(profileNotifier.user?.unicode)

  async function onLogin() {
    const close = showLoading('登录中...')
    try {
      await signIn(mobile.value?.trim(), password.value?.trim())
      const isSame = profileNotifier.user?.unicode === lastUser
      if (!isSame) forgetPictures()
      if (isSame && pages.root !== layer) layer.close()
      else await pushAndClear('/home')
    } catch (error) {
      showToast(signInFailureText(error, '发生未知错误，'))
    } finally {
      close()
    }
  }

  async function takeOver(account: Promise<string | undefined>) {
    const number = await account
    if (!number) return
    mobile.value = number
    password.clear()
  }

  return (
    <Screen className="bg-card px-4 pb-4">
      {/* Makes room for the keyboard. */}
      <div className="flex h-50 min-h-22 items-center justify-center">
        <LogoHeader />
      </div>
      <div className="divide-y divide-line border-line border-y">
        <StringInputTile
          controller={mobile}
          prefix={<User className="size-6 text-hint" />}
          hintText="请输入手机号"
          keyboardType="tel"
          textInputAction="next"
          autoComplete="username"
          textAlign="start"
          onValueChanged={() => password.clear()}
          onValueSubmitted={() => passwordField.current?.focus()}
        />
        <PasswordInputTile
          controller={password}
          inputRef={passwordField}
          prefix={<Lock className="size-6 text-hint" />}
          hintText="请输入密码"
          textInputAction="send"
          autoComplete="current-password"
          textAlign="start"
          onFocus={() => preload('/home')}
          onValueSubmitted={onLogin}
        />
      </div>
      <PrimaryButton isRound size="large" className="mt-6.25 w-full" onPressed={onLogin}>
        登 录
      </PrimaryButton>
      <div className="mx-2 mt-2 flex justify-between text-hint">
        <button
          type="button"
          className="p-3"
          onClick={() => takeOver(push('/forget', { mobile: mobile.value }))}
        >
          忘记密码?
        </button>
        <button type="button" className="p-3" onClick={() => takeOver(push('/register'))}>
          家政公司注册
        </button>
      </div>
      <div className="mt-auto flex flex-col items-center gap-0.75 pt-8 text-hint text-xs">
        {version}
        <div>由晨帆信息科技有限公司提供技术支持</div>
        <button type="button" className="p-2 text-link" onClick={() => push('/privacy')}>
          隐私政策和用户协议
        </button>
      </div>
    </Screen>
  )
}
