import { profileNotifier } from '#/common/session/profile-change-notifier'
import { sendLocalNotification } from '#/platform/notices/local-notification'
import { pushClient } from '#/platform/notices/push'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { FormGroup } from '#/widgets/form/form-group'
import { IntInputTile, StringInputTile } from '#/widgets/form/inputs/input-tile'
import { useForm } from '#/widgets/form/use-form'
import { ActionGrid } from './action-grid'
import { RegistrationIdTile } from './fact-tile'

interface NotificationValues {
  title: string
  content: string
  buildId: number
  /** What the last operation on the tags came to. */
  outcome: string
}

export function NotificationDemo() {
  const { rows, read, set } = useForm<NotificationValues>()

  function send() {
    const { title = '', content = '', buildId = 0 } = read()
    sendLocalNotification({ id: 1, title, content, buildId }).catch(() => {})
  }

  async function report(operation: string, running: Promise<unknown>) {
    const outcome = await running.then(
      answer => (answer ? JSON.stringify(answer) : 'OK'),
      () => 'ERROR',
    )
    set({ outcome: `${operation} ${outcome}` })
  }

  const tagActions = {
    设置标签() {
      const { company, user } = profileNotifier
      const tags = [`COMPANY_${company?.code}`, `ROLE_${user?.role?.code}`]
      void report('setTags', pushClient.setTags(tags))
    },
    获取标签() {
      set({ outcome: '' })
      void report('getAllTags', pushClient.getAllTags())
    },
    清空标签() {
      set({ outcome: '' })
      void report('cleanTags', pushClient.cleanTags())
    },
  }

  return (
    <>
      <FormGroup>
        <RegistrationIdTile />
        <StringInputTile label="TITLE" controller={rows.title} />
        <StringInputTile label="CONTENT" controller={rows.content} />
        <IntInputTile label="BUILDID" controller={rows.buildId} />
      </FormGroup>
      <PrimaryButton onPressed={send}>发送</PrimaryButton>
      <FormGroup>
        <StringInputTile label="TAGS" keyboardType="multiline" controller={rows.outcome} />
      </FormGroup>
      <ActionGrid actions={tagActions} />
    </>
  )
}
