import { readable } from '#/base/colors'
import type { Module } from '#/domains/shell/modules'

interface ModuleCellProps {
  module: Module
  /** Writes the title in the icon's colour. */
  isTinted?: boolean
  className?: string
}

/** A feature as a big icon with its name below. */
export function ModuleCell({ module, isTinted, className = '' }: ModuleCellProps) {
  const { title, icon: Icon, color, open } = module
  return (
    <button
      type="button"
      className={`flex min-w-0 flex-col items-center justify-center gap-1 whitespace-nowrap rounded-xl active:bg-hint/10 ${className}`}
      style={isTinted ? { color: readable(color) } : undefined}
      onClick={open}
    >
      <span className="dark:brightness-125" style={{ color }}>
        <Icon className="size-9" />
      </span>
      {title}
    </button>
  )
}
