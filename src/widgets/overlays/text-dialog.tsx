import { useState } from 'react'
import { pushDialog } from '#/common/navigation/navigator'
import type { Close } from '#/common/navigation/route-types'
import { LineField } from '#/widgets/controls/fields/line-field'
import { DialogCard } from './dialogs'

interface TextDialogOptions {
  title: string
  /** Without one the field repeats the title. */
  hintText?: string
  /** What the field starts with. */
  text?: string
}

/** Asks for one line. Gives it as it was typed, also an empty one; nothing when it was cancelled. */
export function showTextDialog(options: TextDialogOptions) {
  return pushDialog<string>(close => <TextDialog {...options} close={close} />)
}

/** Asks what something new is called. Gives nothing for blanks alone, which are no name. */
export async function showNameDialog(options: TextDialogOptions) {
  const name = await showTextDialog(options)
  return name?.trim() || undefined
}

function TextDialog({
  title,
  hintText = title,
  text: first = '',
  close,
}: TextDialogOptions & { close: Close<string> }) {
  const [text, setText] = useState(first)
  return (
    <DialogCard
      title={title}
      content={
        <LineField
          ref={focus}
          className="h-11.25 w-full rounded-lg bg-hint/12 px-3"
          hintText={hintText}
          value={text}
          onChanged={setText}
          onSubmitted={event => {
            // Else the same key presses the button that gets the focus back.
            event.preventDefault()
            close(text)
          }}
        />
      }
      actions={[
        { text: '取消', result: false },
        { text: '确认', result: true },
      ]}
      close={isConfirmed => close(isConfirmed ? text : undefined)}
    />
  )
}

function focus(field: HTMLInputElement | null) {
  field?.focus({ preventScroll: true })
}
