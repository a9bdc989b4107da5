import { type ReactNode, useLayoutEffect, useState } from 'react'
import type { Layer } from '#/base/state/page-stack'
import { authorized } from '#/common/session/failures'
import { DangerButton, PrimaryButton } from '#/widgets/controls/buttons'
import { Spinner } from '#/widgets/controls/spinner'
import { FormGroup } from '#/widgets/form/form-group'
import { type ChecksOf, type SaveOptions, useSave } from '#/widgets/form/save-form'
import type { Form } from '#/widgets/form/use-form'
import { AppBar } from '#/widgets/frame/app-bar'
import { CardStack } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { useLayer } from '#/widgets/frame/use-layer'
import { confirm } from '#/widgets/overlays/dialogs'

interface EntryScreenProps<Values, C, Answer>
  extends Pick<SaveOptions<Values, C, Answer>, 'checks' | 'save' | 'onSaved'> {
  form: Form<Values>
  /** "家庭成员" */
  name: string
  /** None for a new entry. */
  remove?: () => Promise<void>
  /** The rows. */
  children: ReactNode
}

type Action = 'save' | 'remove'

/** The page of one entry of an `EntryList`. It closes once that is saved or deleted. */
export function EntryScreen<Values, C extends ChecksOf<Values, C>, Answer>({
  form,
  name,
  remove,
  children,
  ...saving
}: EntryScreenProps<Values, C, Answer>) {
  const layer = useLayer()
  const { close } = layer
  const [running, setRunning] = useState<Action>()
  useLayoutEffect(() => holdBack(layer, !!running), [layer, running])

  /** Gives nothing where it was not done, of which the user has then been told. */
  async function show<T>(action: Action, call: Promise<T>) {
    setRunning(action)
    const answer = await authorized(call).catch(() => undefined)
    if (answer === undefined) setRunning(undefined)
    return answer
  }

  const saveEntry = useSave(form, { ...saving, whileSaving: call => show('save', call) })

  async function save() {
    if (await saveEntry()) close()
  }

  async function askAndRemove(remove: () => Promise<void>) {
    if (!(await confirm('提示', { message: '确认删除吗？' }))) return
    const call = remove().then(() => true)
    if (await show('remove', call)) close()
  }

  const button = { size: 'large', className: 'flex-1 gap-2', disabled: !!running } as const
  return (
    <Screen header={<AppBar centerTitle={false} title={(remove ? '编辑' : '新增') + name} />}>
      <CardStack>
        {/* What is typed meanwhile would neither be saved nor stay. */}
        <div inert={!!running}>
          <FormGroup>{children}</FormGroup>
        </div>
        <div className="mt-2 flex gap-2">
          {remove && (
            <DangerButton {...button} onPressed={() => askAndRemove(remove)}>
              {running === 'remove' ? <Running>删除中...</Running> : '删 除'}
            </DangerButton>
          )}
          <PrimaryButton {...button} onPressed={save}>
            {running === 'save' ? <Running>保存中...</Running> : '保 存'}
          </PrimaryButton>
        </div>
      </CardStack>
    </Screen>
  )
}

/** Whoever left meanwhile would lose what was entered with a failure. */
function holdBack(layer: Pick<Layer, 'onBack'>, isHeld: boolean) {
  layer.onBack = isHeld ? () => true : undefined
}

function Running({ children }: { children: string }) {
  return (
    <>
      <Spinner className="size-4 text-current!" />
      {children}
    </>
  )
}
