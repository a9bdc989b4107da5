import { useEffect, useState } from 'react'
import { useNotifier } from '#/base/state/use-notifier'
import type { ValueController } from '#/base/state/value-controller'
import { isMobile } from '#/base/texts'
import { showToast } from '#/common/navigation/toast'
import { PrimaryButton } from '#/widgets/controls/buttons'

const maxInterval = 60

interface MessageCaptchaSenderProps {
  mobile: ValueController<string>
  onSendCaptcha: () => void
}

/** Asks for a code by text message, and then not again for a minute. */
export function MessageCaptchaSender({ mobile, onSendCaptcha }: MessageCaptchaSenderProps) {
  const hasNumber = useNotifier(mobile, ({ value }) => Boolean(value))
  const [secondsLeft, setSecondsLeft] = useState(0)
  const isWaiting = secondsLeft > 0

  useEffect(() => {
    if (!isWaiting) return
    // Timers sleep in an app in the background: the clock knows what is left.
    const end = Date.now() + maxInterval * 1000
    const timer = setInterval(() => setSecondsLeft(Math.round((end - Date.now()) / 1000)), 1000)
    return () => clearInterval(timer)
  }, [isWaiting])

  function send() {
    if (!isMobile(mobile.value)) {
      showToast('填写正确的手机号')
      return
    }
    setSecondsLeft(maxInterval)
    onSendCaptcha()
  }

  return (
    <PrimaryButton
      buttonType="outline"
      size="small"
      className="min-w-24"
      disabled={isWaiting || !hasNumber}
      onPressed={send}
    >
      {!isWaiting && '获取验证码'}
      {isWaiting && (secondsLeft === maxInterval ? '正在发送...' : `${secondsLeft}秒`)}
    </PrimaryButton>
  )
}
