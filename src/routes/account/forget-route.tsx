import { captchaApi } from '#/api/captcha-api'
import { userApi } from '#/api/user-api'
import { isWhiteSpaceOrNull } from '#/base/texts'
import type { RouteProps } from '#/common/navigation/route-types'
import { FormGroup } from '#/widgets/form/form-group'
import { FormScreen } from '#/widgets/form/form-screen'
import { CaptchaInputTile } from '#/widgets/form/inputs/captcha-input-tile'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import { PasswordInputTile } from '#/widgets/form/inputs/password-input-tile'
import { useForm } from '#/widgets/form/use-form'

/** Sets a new password with a code that comes by text message. */
export function ForgetRoute({ args, close }: RouteProps<'/forget'>) {
  const form = useForm<{ mobile: string; captcha: string; newPassword: string }>({
    mobile: args?.mobile?.trim(),
  })
  const { mobile, captcha, newPassword } = form.rows
  return (
    <FormScreen
      form={form}
      title="忘记密码"
      buttonText="完 成"
      checks={{
        mobile: '请输入手机号',
        captcha: '请输入验证码',
        newPassword: password => isWhiteSpaceOrNull(password) && '请输入新密码',
      }}
      savingText="正在设置新密码..."
      // The sign-in trims the password as well.
      save={values => userApi.resetPassword({ ...values, newPassword: values.newPassword?.trim() })}
      savedText="新密码设置成功"
      onSaved={(_, { mobile }) => close(mobile)}
    >
      <FormGroup>
        <StringInputTile
          controller={mobile}
          hintText="请输入手机号码"
          keyboardType="tel"
          autoComplete="username"
          textAlign="start"
        />
        <CaptchaInputTile
          controller={captcha}
          mobile={mobile}
          sendCaptcha={captchaApi.sendResetPwdSms}
          textAlign="start"
        />
        <PasswordInputTile
          controller={newPassword}
          hintText="请设置新密码(字母或数字)"
          autoComplete="new-password"
          textAlign="start"
        />
      </FormGroup>
    </FormScreen>
  )
}
