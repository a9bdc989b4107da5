import type { Module } from '#/domains/shell/modules'

interface ModuleCellProps {
  module: Module
  /** Writes the title in the icon's colour. */
  isTinted?: boolean
  className?: string
}

/** A feature as a big icon with its name below. */
export function ModuleCell({ module, isTinted, className = '' }: ModuleCellProps) {
  const { title, icon: Icon, open } = module
  // A little of the text's colour makes every colour readable on light and on dark.
  const color = `color-mix(in oklab, ${module.color} 82%, var(--body))`
  return (
    <button
      type="button"
      className={`flex min-w-0 flex-col items-center justify-center gap-1 whitespace-nowrap rounded-xl active:bg-hint/10 ${className}`}
      style={isTinted ? { color } : undefined}
      onClick={open}
    >
      <span style={{ color }}>
        <Icon className="size-9" />
      </span>
      {title}
    </button>
  )
}
