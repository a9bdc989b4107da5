import { useRef, useState } from 'react'
import { userApi } from '#/api/user-api'
import { ValueController } from '#/base/state/value-controller'
import { isWhiteSpaceOrNull } from '#/base/texts'
import { profileUtils } from '#/common/session/profile-utils'
import { MainBar } from '#/domains/shell/main-bar'
import { FormGroup } from '#/widgets/form/form-group'
import { PasswordInputTile } from '#/widgets/form/inputs/password-input-tile'
import { useSave } from '#/widgets/form/save-form'
import { useForm } from '#/widgets/form/use-form'
import { BottomButton } from '#/widgets/frame/bottom-button'
import { CardStack } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'

interface PasswordValues {
  oldPassword: string
  newPassword: string
  repeated: string
}

export function ModifyPasswordRoute() {
  const form = useForm<PasswordValues>()
  const [visibility] = useState(() => new ValueController(false))
  const newField = useRef<HTMLInputElement & HTMLTextAreaElement>(null)
  const repeatedField = useRef<HTMLInputElement & HTMLTextAreaElement>(null)
  const row = { visibility, textAlign: 'start', prefix: <span /> } as const

  const save = useSave(form, {
    checks: {
      oldPassword: '请输入原密码',
      newPassword: password => isWhiteSpaceOrNull(password) && '请设置新密码',
      repeated: (repeated, { newPassword }) => repeated !== newPassword && '两次新密码不一致',
    },
    savingText: '正在修改密码...',
    // The sign-in cuts blanks at both ends: with one there, the password would never work.
    save: ({ oldPassword, newPassword }) =>
      userApi.modifyPassword({ oldPassword, newPassword: newPassword?.trim() }),
    savedText: '修改成功, 请重新登录！',
    onSaved: () => profileUtils.onLogout(),
  })

  return (
    <Screen
      header={<MainBar centerTitle title="修改密码" />}
      footer={<BottomButton onPressed={save}>保 存</BottomButton>}
    >
      <CardStack>
        <FormGroup>
          <PasswordInputTile
            {...row}
            hintText="请输入原密码(字母或数字)"
            autoComplete="current-password"
            textInputAction="next"
            controller={form.rows.oldPassword}
            onValueSubmitted={() => newField.current?.focus()}
          />
          <PasswordInputTile
            {...row}
            inputRef={newField}
            hintText="请设置新密码(字母或数字)"
            autoComplete="new-password"
            textInputAction="next"
            controller={form.rows.newPassword}
            onValueSubmitted={() => repeatedField.current?.focus()}
          />
          <PasswordInputTile
            {...row}
            inputRef={repeatedField}
            hintText="再次输入新密码"
            autoComplete="new-password"
            textInputAction="send"
            controller={form.rows.repeated}
            onValueSubmitted={save}
          />
        </FormGroup>
      </CardStack>
    </Screen>
  )
}
