import type { ValueController } from '#/base/state/value-controller'
import { useLoad } from '#/common/loading/use-load'
import { pushPage } from '#/common/navigation/navigator'
import { FormGroup } from '#/widgets/form/form-group'
import { FormScreen, PendingFormScreen } from '#/widgets/form/form-screen'
import { TextArea } from '#/widgets/form/inputs/text-area'
import { useForm } from '#/widgets/form/use-form'

/** What the workers are told, wherever it is typed. */
export const serviceRemindNote = {
  heading: '服务提醒',
  hintText: '提醒服务人员服务注意事项，如要求需提前和客户联系',
}

interface StoredNote {
  note?: string
}

interface NoteOptions {
  title: string
  heading: string
  hintText: string
  /** Gives it as it is by now: the details behind may lack what a colleague has added. */
  load: () => Promise<StoredNote>
  /** Gets an empty text for a note that was deleted. */
  save: (note: string) => Promise<unknown>
}

/** Lets the user change one note of an order on a page of its own. */
export function editNote(options: NoteOptions) {
  return pushPage(<NotePage {...options} />)
}

function NotePage(options: NoteOptions) {
  const loaded = useLoad({ load: options.load })
  if (!loaded.data) return <PendingFormScreen title={options.title} loaded={loaded} />
  return <NoteForm {...options} {...loaded.data} />
}

function NoteForm({ title, heading, hintText, note, load, save }: NoteOptions & StoredNote) {
  const form = useForm({ note }, load)
  return (
    <FormScreen
      form={form}
      title={title}
      buttonText="确 定"
      disabled={!form.isTouched}
      savingText="正在保存"
      save={({ note = '' }) => save(note)}
      savedText="保存成功"
    >
      <NoteGroup heading={heading} hintText={hintText} controller={form.rows.note} />
    </FormScreen>
  )
}

interface NoteGroupProps extends Pick<NoteOptions, 'heading' | 'hintText'> {
  controller: ValueController<string>
}

export function NoteGroup({ heading, hintText, controller }: NoteGroupProps) {
  return (
    <FormGroup title={heading}>
      <TextArea hintText={hintText} maxLength={100} controller={controller} />
    </FormGroup>
  )
}
