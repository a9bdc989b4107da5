import type { ReactNode } from 'react'
import type { IconComponent } from '#/widgets/icons/icon-component'

/** What can be done with the record on a screen, side by side in its `footer`. */
export function IconBar({ children }: { children: ReactNode }) {
  return (
    <div className="flex shrink-0 border-line border-t bg-card pb-[env(safe-area-inset-bottom)]">
      {children}
    </div>
  )
}

interface IconActionProps {
  label: string
  icon: IconComponent
  /** Its colour. */
  className?: string
  /** In CSS, if not that of the label. */
  iconColor?: string
  /** Gets the button, for a menu to open beside it. */
  onPressed: (button: Element) => void
}

export function IconAction({
  label,
  icon: Icon,
  className = '',
  iconColor,
  onPressed,
}: IconActionProps) {
  return (
    <button
      type="button"
      className={`flex min-h-14 flex-1 flex-col items-center justify-center gap-0.5 whitespace-nowrap px-1 text-xs active:bg-hint/10 ${className}`}
      onClick={({ currentTarget }) => onPressed(currentTarget)}
    >
      <span style={{ color: iconColor }}>
        <Icon className="size-6" />
      </span>
      <span className="min-w-9">{label}</span>
    </button>
  )
}
