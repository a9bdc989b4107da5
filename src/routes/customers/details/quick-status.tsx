import { type MouseEvent, useState } from 'react'
import { readable } from '#/base/colors'
import { customerStatusColor } from '#/domains/customers/customer-status'
import { CustomerStatus } from '#/models/values/statuses'
import { showPopupMenu } from '#/widgets/overlays/popup-menu'
import CaretDown from '~icons/ph/caret-down-fill'
import CaretUp from '~icons/ph/caret-up-fill'

interface QuickSetupStatusProps {
  status: CustomerStatus
  /** Not told of the one that is shown. */
  onPicked: (status: CustomerStatus) => void
  /** Runs when the list has gone, with a pick or without. */
  onClosed?: () => void
}

const colorOf = (status: CustomerStatus) => readable(customerStatusColor(status))

/** The status at the start of a bar; a tap offers the others above it. */
export function QuickSetupStatus({ status, onPicked, onClosed }: QuickSetupStatusProps) {
  const [isOpen, setIsOpen] = useState(false)
  const Arrow = isOpen ? CaretUp : CaretDown

  async function open({ currentTarget }: MouseEvent) {
    setIsOpen(true)
    await showPopupMenu(
      currentTarget,
      CustomerStatus.values.map(choice => ({
        label: choice.name,
        color: colorOf(choice),
        isChecked: choice === status,
        onPressed: () => choice !== status && onPicked(choice),
      })),
    )
    setIsOpen(false)
    onClosed?.()
  }

  return (
    <>
      <button
        type="button"
        aria-haspopup="menu"
        aria-expanded={isOpen}
        className="ml-1 flex min-h-11 shrink-0 items-center gap-1 px-2 font-medium active:opacity-60"
        style={{ color: colorOf(status) }}
        onClick={open}
      >
        {status.name}
        <Arrow className="size-3" />
      </button>
      <div className="mr-2 h-5 w-px shrink-0 bg-line" />
    </>
  )
}
