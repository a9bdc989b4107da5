import type { ComponentProps } from 'react'
import type { ValueController } from '#/base/state/value-controller'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { StringInputTile } from './input-tile'
import { MessageCaptchaSender } from './message-captcha-sender'

interface CaptchaInputTileProps extends ComponentProps<typeof StringInputTile> {
  /** Where the code goes. */
  mobile: ValueController<string>
  sendCaptcha: (mobile?: string) => Promise<unknown>
}

/** A row for a code that comes by text message, with the button that asks for it. */
export function CaptchaInputTile({ mobile, sendCaptcha, ...tile }: CaptchaInputTileProps) {
  async function onSendCaptcha() {
    await runWithOverlay('正在发送验证码...', sendCaptcha(mobile.value), { doneText: '发送成功' })
  }

  return (
    <StringInputTile
      hintText="请输入验证码"
      keyboardType="numeric"
      autoComplete="one-time-code"
      suffixIcon={<MessageCaptchaSender mobile={mobile} onSendCaptcha={onSendCaptcha} />}
      {...tile}
    />
  )
}
