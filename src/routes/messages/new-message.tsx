import { messageApi } from '#/api/message-api'
import { addDays } from '#/base/dates/dates'
import { useToday } from '#/common/clock/use-clock'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { ChoiceDateTile } from '#/widgets/form/choices/choice-date-tiles'
import { FormGroup } from '#/widgets/form/form-group'
import { FormScreen } from '#/widgets/form/form-screen'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import { useForm } from '#/widgets/form/use-form'

/** Publishes a notice to the staff. */
export function NewMessage() {
  const form = useForm<{ title: string; content: string; endTime: Date }>()
  const { title, content, endTime } = form.rows
  const today = useToday()

  function onSaved() {
    profileNotifier.messageCount++
  }

  return (
    <FormScreen
      form={form}
      title="添加新通知"
      checks={{ title: '请输入通知标题', content: '请输入通知内容' }}
      save={values => messageApi.newMessage(values)}
      onSaved={onSaved}
    >
      <FormGroup>
        <StringInputTile label="通知标题" controller={title} hintText="请输入通知标题" />
        <StringInputTile
          label="通知内容"
          controller={content}
          hintText="请输入通知内容"
          keyboardType="multiline"
        />
        <ChoiceDateTile
          label="过期日期"
          controller={endTime}
          hintText="请选择过期日期"
          minDate={addDays(today, 1)}
        />
      </FormGroup>
    </FormScreen>
  )
}
