import { type ReactNode, useState } from 'react'
import { authorized } from '#/common/session/failures'
import { DangerButton, PrimaryButton } from '#/widgets/controls/buttons'
import { Spinner } from '#/widgets/controls/spinner'
import { FormGroup } from '#/widgets/form/form-group'
import { AppBar } from '#/widgets/frame/app-bar'
import { CardStack } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { useEntry } from '#/widgets/frame/use-entry'
import { confirm } from '#/widgets/overlays/dialogs'

interface EntryScreenProps {
  /** "家庭成员" */
  name: string
  /** False, after a toast, for what cannot be saved. */
  check?: () => boolean
  save: () => Promise<void>
  /** None for a new entry. */
  remove?: () => Promise<void>
  /** The rows. */
  children: ReactNode
}

type Action = 'save' | 'remove'

/** The page of one entry of an `EntryList`. It closes once that is saved or deleted. */
export function EntryScreen({ name, check, save, remove, children }: EntryScreenProps) {
  const { close } = useEntry()
  const [running, setRunning] = useState<Action>()

  function run(action: Action, call: () => Promise<void>) {
    setRunning(action)
    authorized(call().then(() => close())).catch(() => setRunning(undefined))
  }

  async function askAndRemove(call: () => Promise<void>) {
    if (await confirm('提示', { message: '确认删除吗？' })) run('remove', call)
  }

  const button = { size: 'large', className: 'flex-1 gap-2', disabled: !!running } as const
  return (
    <Screen header={<AppBar plain centerTitle={false} title={(remove ? '编辑' : '新增') + name} />}>
      <CardStack>
        <FormGroup>{children}</FormGroup>
        <div className="mt-2 flex gap-2">
          {remove && (
            <DangerButton {...button} onPressed={() => askAndRemove(remove)}>
              {running === 'remove' ? <Running>删除中...</Running> : '删 除'}
            </DangerButton>
          )}
          <PrimaryButton {...button} onPressed={() => check?.() !== false && run('save', save)}>
            {running === 'save' ? <Running>保存中...</Running> : '保 存'}
          </PrimaryButton>
        </div>
      </CardStack>
    </Screen>
  )
}

function Running({ children }: { children: string }) {
  return (
    <>
      <Spinner className="size-4 text-current!" />
      {children}
    </>
  )
}
