import { captchaApi } from '#/api/captcha-api'
import { userApi } from '#/api/user-api'
import { isWhiteSpaceOrNull } from '#/base/texts'
import type { RouteProps } from '#/common/navigation/route-types'
import { LocationTile } from '#/domains/places/location-tile'
import { type LocationInfo, placeOf } from '#/models/places/location-info'
import { FormGroup } from '#/widgets/form/form-group'
import { FormScreen } from '#/widgets/form/form-screen'
import { CaptchaInputTile } from '#/widgets/form/inputs/captcha-input-tile'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import { PasswordInputTile } from '#/widgets/form/inputs/password-input-tile'
import { useForm } from '#/widgets/form/use-form'

interface Registration {
  companyName: string
  ownerName: string
  mobile: string
  captcha: string
  password: string
  location: LocationInfo
  recommend: string
}

/** Opens an account for a company and whoever runs it. */
export function RegisterRoute({ close }: RouteProps<'/register'>) {
  const form = useForm<Registration>()
  const { rows } = form
  return (
    <FormScreen
      form={form}
      title="家政公司注册"
      buttonText="完 成"
      checks={{
        companyName: '请输入公司完整名称',
        ownerName: '请输入公司负责人姓名',
        mobile: '请输入负责人手机号',
        captcha: '请输入验证码',
        password: password => isWhiteSpaceOrNull(password) && '请设置负责人登录密码',
      }}
      savingText="正在注册新公司..."
      // The sign-in trims the password as well.
      save={({ location, password, ...values }) =>
        userApi.register({
          ...values,
          ...placeOf(location),
          password: password?.trim(),
          source: 0,
        })
      }
      savedText="注册成功"
      onSaved={(_, { mobile }) => close(mobile)}
    >
      <FormGroup>
        <StringInputTile
          label="公司全称"
          controller={rows.companyName}
          hintText="请输入公司完整名称"
          autoComplete="organization"
        />
        <StringInputTile
          label="管理员姓名"
          controller={rows.ownerName}
          hintText="请输入公司负责人姓名"
          autoComplete="name"
        />
        <StringInputTile
          label="手机号"
          controller={rows.mobile}
          hintText="请输入负责人手机号"
          keyboardType="tel"
          autoComplete="username"
        />
        <CaptchaInputTile
          label="验证码"
          controller={rows.captcha}
          mobile={rows.mobile}
          sendCaptcha={captchaApi.sendRegisterSms}
        />
        <PasswordInputTile
          label="密码"
          controller={rows.password}
          hintText="请设置负责人登录密码(数字或字母)"
          autoComplete="new-password"
        />
        <LocationTile label="门店地址" controller={rows.location} hintText="点击选择" />
        <StringInputTile label="推荐人" controller={rows.recommend} hintText="推荐人姓名" />
      </FormGroup>
      <p className="text-balance break-keep py-4 text-center text-danger text-xs">
        家政公司的员工老师，如需开通账号，请联系公司负责人
      </p>
    </FormScreen>
  )
}
