import { miniPrograms, weChatUtils } from '#/common/sharing/wechat-utils'
import type { MiniProgramVersion, Scene } from '#/platform/other-apps/wechat'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { FormGroup } from '#/widgets/form/form-group'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import { useForm } from '#/widgets/form/use-form'

const programs = [
  { name: import.meta.env.VITE_PRODUCT_NAME, id: miniPrograms.launcher },
  { name: '见面小屋', id: miniPrograms.interview },
  { name: '优家云课堂', id: miniPrograms.course },
]

const logOutcome = (isDone: boolean) => console.debug(`-->${isDone}`)

export function WeChatDemo() {
  const { rows, read } = useForm<{ text: string; path: string }>()

  const share = (scene: Scene) => () =>
    weChatUtils.shareText(read().text ?? '', scene).then(logOutcome)

  const launch = (id: string, version: MiniProgramVersion) => () =>
    weChatUtils.launchMiniProgram(id, read().path ?? '', version).then(logOutcome)

  return (
    <>
      <FormGroup>
        <StringInputTile hintText="请输入分享的文字内容" textAlign="start" controller={rows.text} />
        <ActionRow actions={{ 分享给好友: share('session'), 分享到朋友圈: share('timeline') }} />
      </FormGroup>
      <FormGroup>
        <StringInputTile hintText="请输入小程序参数" textAlign="start" controller={rows.path} />
        {programs.map(({ name, id }) => (
          <ActionRow
            key={name}
            name={name}
            actions={{
              测试版: launch(id, 'test'),
              预览版: launch(id, 'preview'),
              正式版: launch(id, 'release'),
            }}
          />
        ))}
      </FormGroup>
    </>
  )
}

function ActionRow({ name, actions }: { name?: string; actions: Record<string, () => void> }) {
  return (
    <fieldset aria-label={name} className="flex items-center gap-2 p-2">
      <span className="flex-1">{name}</span>
      {Object.entries(actions).map(([text, action]) => (
        <PrimaryButton key={text} buttonType="outline" size="compact" onPressed={action}>
          {text}
        </PrimaryButton>
      ))}
    </fieldset>
  )
}
