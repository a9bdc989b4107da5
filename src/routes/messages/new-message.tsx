import { useState } from 'react'
import { messageApi } from '#/api/message-api'
import { today } from '#/base/dates'
import { ValueController } from '#/base/value-controller'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { checkRequired } from '#/widgets/form/check-required'
import { ChoiceDateTile } from '#/widgets/form/choice-date-tiles'
import { StringInputTile } from '#/widgets/form/input-tile'
import { useLeaveGuard } from '#/widgets/form/use-leave-guard'
import { AppBar } from '#/widgets/frame/app-bar'
import { BottomButton } from '#/widgets/frame/bottom-button'
import { Screen } from '#/widgets/frame/screen'
import { useEntry } from '#/widgets/frame/use-entry'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'

/** Publishes a notice to the staff, and gives it back. */
export function NewMessage() {
  const { close } = useEntry()
  const [title] = useState(() => new ValueController<string>())
  const [content] = useState(() => new ValueController<string>())
  const [endtime] = useState(() => new ValueController<Date>())

  useLeaveGuard([title, content])

  async function onSave() {
    const message = { title: title.value, content: content.value, endtime: endtime.value }
    const isComplete = checkRequired(
      [message.title, '请输入通知标题'],
      [message.content, '请输入通知内容'],
    )
    if (!isComplete) return
    const saved = await runWithOverlay('正在保存...', messageApi.newMessage(message))
    if (!saved) return
    profileNotifier.messageCount++
    close({
      id: saved.id,
      title: message.title,
      content: toHtml(message.content ?? ''),
      truename: profileNotifier.user?.turename,
      createtime: new Date(),
    })
  }

  return (
    <Screen
      header={<AppBar plain centerTitle title="添加新通知" />}
      footer={<BottomButton onPressed={onSave}>保存</BottomButton>}
    >
      <div className="divide-y divide-line border-line border-b">
        <StringInputTile label="通知标题" required controller={title} hintText="请输入通知标题" />
        <StringInputTile
          label="通知内容"
          required
          controller={content}
          hintText="请输入通知内容"
          keyboardType="multiline"
        />
        <ChoiceDateTile
          label="过期日期"
          controller={endtime}
          hintText="请选择过期日期"
          minDate={tomorrow()}
        />
      </div>
    </Screen>
  )
}

function tomorrow() {
  const date = today()
  date.setDate(date.getDate() + 1)
  return date
}

/** A typed text as it reads when it is shown as HTML. */
function toHtml(text: string) {
  const element = document.createElement('div')
  element.textContent = text
  return element.innerHTML.replaceAll('\n', '<br>')
}
