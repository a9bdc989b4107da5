import type { ReactNode } from 'react'
import { DangerButton } from '#/widgets/controls/buttons'
import { FormGroup } from '#/widgets/form/form-group'
import { FormScreen } from '#/widgets/form/form-screen'
import type { Checks } from '#/widgets/form/save-form'
import type { Form } from '#/widgets/form/use-form'
import { useLayer } from '#/widgets/frame/use-layer'
import type { EntryPageProps } from '#/widgets/lists/use-entries'
import { confirm } from '#/widgets/overlays/dialogs'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'

export type Entry = { id: number }

interface EntryEditorProps<T, Values> extends EntryPageProps<T> {
  /** What an entry is called in the title. */
  noun: string
  form: Form<Values>
  checks: Checks<Values>
  /** Gives the entry as its list is to show it. */
  save: (values: Partial<Values>) => Promise<T>
  deleteQuestion: string
  remove: (entry: Entry) => Promise<object>
  /** The rows of the form. */
  children: ReactNode
}

/** Adds, changes or deletes an entry of an `OrderedListScreen`. */
export function EntryEditor<T extends Entry, Values>({
  entry,
  onSaved,
  onDeleted,
  noun,
  form,
  checks,
  save,
  deleteQuestion,
  remove,
  children,
}: EntryEditorProps<T, Values>) {
  const { close } = useLayer()

  async function onDelete({ id }: Entry) {
    if (!(await confirm(deleteQuestion))) return
    await runWithOverlay('正在删除信息...', remove({ id }), {
      doneText: '删除成功',
      onDone() {
        onDeleted()
        close()
      },
    })
  }

  return (
    <FormScreen<Values, object, T>
      form={form}
      title={`${entry ? '编辑' : '添加'}${noun}`}
      buttonText="保 存"
      besideButton={
        entry && (
          <DangerButton size="large" onPressed={() => onDelete(entry)}>
            删 除
          </DangerButton>
        )
      }
      isEven
      disabled={!form.isTouched}
      checks={checks}
      savingText="正在保存信息..."
      save={save}
      savedText="保存成功"
      onSaved={onSaved}
    >
      <FormGroup>{children}</FormGroup>
    </FormScreen>
  )
}
