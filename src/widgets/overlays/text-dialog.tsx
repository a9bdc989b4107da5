import { useState } from 'react'
import { pushDialog } from '#/common/navigation/navigator'
import type { Close } from '#/common/navigation/route-types'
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
        <input
          ref={focus}
          className="h-11.25 w-full rounded-lg bg-hint/12 px-3 text-base outline-none placeholder:text-hint"
          aria-label={hintText}
          placeholder={hintText}
          autoComplete="off"
          enterKeyHint="done"
          value={text}
          onChange={event => setText(event.target.value)}
          onKeyDown={event => {
            if (event.key !== 'Enter' || event.nativeEvent.isComposing) return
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
