interface SwitchProps {
  checked: boolean
  onChange: (checked: boolean) => void
}

/** A switch inside the label that names it. */
export function Switch({ checked, onChange }: SwitchProps) {
  return (
    <span className="relative h-8 w-13 shrink-0">
      <input
        type="checkbox"
        role="switch"
        aria-checked={checked}
        className="peer absolute inset-0 appearance-none rounded-full bg-hint/30 transition-colors before:absolute before:inset-x-0 before:-inset-y-1.5 checked:bg-accent focus-visible:outline-2 focus-visible:outline-link focus-visible:outline-offset-2"
        checked={checked}
        onChange={event => onChange(event.target.checked)}
      />
      <i className="pointer-events-none absolute top-0.75 left-0.75 size-6.5 rounded-full bg-white shadow-sm transition-transform peer-checked:translate-x-5" />
    </span>
  )
}
