import type { ReactNode } from 'react'

interface ButtonProps {
  /** A button that does nothing does not look as if it did. */
  onPressed?: () => void
  disabled?: boolean
  buttonType?: 'flat' | 'outline' | 'raised'
  /** With half circles at its ends. */
  isRound?: boolean
  size?: keyof typeof sizes
  /** Width and distances. */
  className?: string
  children: ReactNode
}

const sizes = {
  /** What a screen is there for. */
  large: 'min-h-12.5 px-4 text-lg',
  medium: 'min-h-11 px-3',
  /** In bars, rows and cards. A finger still finds 44 points. */
  small: 'relative min-h-8 px-3 after:absolute after:inset-x-0 after:-inset-y-1.5',
  /** Where four share a row on a narrow phone. */
  compact:
    'relative min-h-8 whitespace-nowrap px-1.5 text-xs after:absolute after:inset-x-0 after:-inset-y-1.5 min-[360px]:px-2.5',
}

/** Colours of the filled and of the outlined look. */
const colors = {
  primary: ['bg-accent text-on-accent', 'border-accent text-accent'],
  secondary: ['bg-hint/20 text-body', 'border-hint/50 text-hint'],
  success: ['bg-success text-on-accent', 'border-success text-success'],
  warning: ['bg-warning text-on-accent', 'border-warning text-warning'],
  danger: ['bg-danger text-on-accent', 'border-danger text-danger'],
} as const

function colorful(color: keyof typeof colors) {
  const [filled, outlined] = colors[color]
  return ({
    onPressed,
    disabled = !onPressed,
    buttonType = 'flat',
    isRound,
    size = 'medium',
    className = '',
    children,
  }: ButtonProps) => (
    <button
      type="button"
      className={`inline-flex shrink-0 items-center justify-center ${sizes[size]} ${isRound ? 'rounded-full' : 'rounded-lg'} transition-[filter] active:brightness-90 disabled:pointer-events-none disabled:opacity-50 ${buttonType === 'outline' ? `border ${outlined}` : filled} ${buttonType === 'raised' ? 'shadow-md' : ''} ${className}`}
      disabled={disabled}
      // The field being typed in keeps the focus, and so its text as it was typed.
      onPointerDown={event => event.preventDefault()}
      onClick={() => onPressed?.()}
    >
      {children}
    </button>
  )
}

export const PrimaryButton = colorful('primary')
export const SecondaryButton = colorful('secondary')
export const SuccessButton = colorful('success')
export const WarningButton = colorful('warning')
export const DangerButton = colorful('danger')
