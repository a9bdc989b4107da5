import { useLayoutEffect, useRef, useState } from 'react'
import { pushPopup } from '#/common/navigation/navigator'
import type { Close } from '#/common/navigation/route-types'
import { showToast } from '#/common/navigation/toast'
import type { CustomerStatus } from '#/models/values/statuses'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { BottomPanel } from '#/widgets/overlays/bottom-panel'
import { followHint } from './follow-bar'
import { QuickSetupStatus } from './quick-status'

interface Note {
  text: string
  /** None as long as the user leaves it as it is. */
  status?: CustomerStatus
}

interface FollowInputOptions {
  /** What it starts with. */
  draft: string
  status: CustomerStatus
  /** Another one, which was picked for a text that could not be sent. */
  picked?: CustomerStatus
  /** Hears of every key, so that the text outlasts the panel. */
  onTyped: (text: string) => void
}

/** Opens the field on the keyboard. Gives what is to be sent; nothing when it was just closed. */
export function showFollowInput(options: FollowInputOptions) {
  return pushPopup<Note>(close => <FollowInput {...options} close={close} />)
}

/** Brings the keyboard up, with the caret behind what stands there. */
function writeOn(field: HTMLTextAreaElement | null) {
  field?.focus({ preventScroll: true })
  field?.setSelectionRange(field.value.length, field.value.length)
}

function FollowInput({ onTyped, close, ...first }: FollowInputOptions & { close: Close<Note> }) {
  const field = useRef<HTMLTextAreaElement>(null)
  const [text, setText] = useState(first.draft)
  const [status, setStatus] = useState(first.picked)

  useLayoutEffect(() => writeOn(field.current), [])

  function send() {
    if (text) close({ text, status })
    else showToast('请输入跟进记录', { gravity: 'bottom' })
  }

  return (
    <BottomPanel label="添加跟进记录" extent={100}>
      <div className="flex flex-1 items-center py-2.5 pr-3">
        <QuickSetupStatus
          status={status ?? first.status}
          onPicked={setStatus}
          onClosed={() => writeOn(field.current)}
        />
        <textarea
          ref={field}
          className="min-w-0 flex-1 resize-none self-stretch rounded-md border border-accent bg-transparent px-2 py-1 text-base outline-none placeholder:text-hint"
          aria-label={followHint}
          placeholder={followHint}
          value={text}
          onChange={({ target: { value } }) => {
            setText(value)
            onTyped(value)
          }}
        />
        <PrimaryButton className="ml-2 w-15" onPressed={send}>
          发送
        </PrimaryButton>
      </div>
    </BottomPanel>
  )
}
