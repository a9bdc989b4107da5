import { type CSSProperties, useRef } from 'react'
import { pushPopup } from '#/common/navigation/navigator'
import type { Close } from '#/common/navigation/route-types'
import { IconButton } from '#/widgets/controls/icon-button'
import type { IconComponent } from '#/widgets/icons/icon-component'
import Check from '~icons/ph/check-bold'
import DotsThree from '~icons/ph/dots-three-bold'
import './popup-menu.css'

export interface MenuEntry {
  label: string
  icon?: IconComponent
  /** Its icon is red. */
  isDanger?: boolean
  /** Of its text. */
  color?: string
  /** Given by all entries of a menu of which one is the chosen one. */
  isChecked?: boolean
  /** Runs once the menu has closed. */
  onPressed?: () => unknown
}

/** False stands for one that is not offered. */
type MenuEntries = readonly (MenuEntry | false)[]

interface MenuButtonProps {
  entries: MenuEntries
  label?: string
  icon?: IconComponent
}

/** The three dots, or another icon, at the end of a screen's bar. */
export function MenuButton({ entries, label = '更多', icon: Icon = DotsThree }: MenuButtonProps) {
  const anchor = useRef<HTMLDivElement>(null)
  return (
    <div ref={anchor}>
      <IconButton
        label={label}
        onPressed={() => anchor.current && showPopupMenu(anchor.current, entries)}
      >
        <Icon className="size-6" />
      </IconButton>
    </div>
  )
}

/** Opens a few entries next to a button, on the side where there is room. */
export async function showPopupMenu(button: Element, entries: MenuEntries) {
  const offered = entries.filter(entry => entry !== false)
  const place = placeBeside(button)
  const entry = await pushPopup<MenuEntry>(close => (
    <PopupMenu entries={offered} place={place} close={close} />
  ))
  entry?.onPressed?.()
}

/** Measured from the nearest edges: above a bar on the keyboard, it goes down with the keyboard. */
function placeBeside(button: Element): CSSProperties {
  const { top, bottom, left, right } = button.getBoundingClientRect()
  const screen = (button.closest('.layer') ?? document.body).getBoundingClientRect()
  const above = screen.bottom - top + 15
  // On a tablet the screen does not begin at the window's edge.
  const start = left - screen.left
  return {
    ...(top > screen.height / 2
      ? { bottom: above, maxHeight: `calc(100% - ${above + 8}px)` }
      : { top: bottom + 4, maxHeight: `calc(100% - ${bottom + 12}px)` }),
    ...(start > screen.width / 2 ? { right: Math.max(screen.right - right, 8) } : { left: start }),
  }
}

interface PopupMenuProps {
  entries: readonly MenuEntry[]
  place: CSSProperties
  close: Close<MenuEntry>
}

function PopupMenu({ entries, place, close }: PopupMenuProps) {
  return (
    <div
      role="menu"
      className="popup-menu bubble absolute flex max-h-4/5 min-w-25 max-w-[calc(100%-24px)] flex-col divide-y divide-hint/20 overflow-y-auto overscroll-contain rounded-card bg-raised shadow-xl"
      style={place}
    >
      {entries.map((entry, index) => {
        const { label, icon: Icon, isDanger, color, isChecked } = entry
        return (
          <button
            // biome-ignore lint/suspicious/noArrayIndexKey: two stores may have the same name
            key={index}
            type="button"
            {...(isChecked === undefined
              ? { role: 'menuitem' }
              : { role: 'menuitemradio', 'aria-checked': isChecked })}
            className="flex min-h-12 shrink-0 items-center gap-2.5 px-4 py-2 text-left text-base active:bg-hint/10"
            style={{ color }}
            onClick={() => close(entry)}
          >
            {Icon && <Icon className={`size-5 ${isDanger ? 'text-danger' : 'text-accent'}`} />}
            {label}
            {isChecked && <Check className="ml-auto size-4 shrink-0" />}
          </button>
        )
      })}
    </div>
  )
}
