import type { ReactNode } from 'react'
import { AppBar } from '#/widgets/frame/app-bar'

interface DarkScreenProps {
  title?: string
  actions?: ReactNode
  footer?: ReactNode
  children: ReactNode
}

/** A page for one picture or video: black also in the light look, and it does not scroll. */
export function DarkScreen({ title = '', actions, footer, children }: DarkScreenProps) {
  return (
    <div className="dark flex min-h-0 flex-1 flex-col bg-black pb-[env(safe-area-inset-bottom)] text-white [&>header]:bg-black [&>header]:shadow-none">
      <AppBar centerTitle title={title} actions={actions} />
      <main className="relative flex min-h-0 flex-1 items-center justify-center overflow-hidden">
        {children}
      </main>
      {footer}
    </div>
  )
}

interface ToolProps {
  name: string
  /** Has nothing to do at the moment. */
  isIdle?: boolean
  onPressed: () => void
  children: ReactNode
}

/** An icon above its name, in the bar below the picture. */
export function Tool({ name, isIdle, onPressed, children }: ToolProps) {
  return (
    <button
      type="button"
      aria-disabled={isIdle}
      className="flex max-w-19 flex-1 flex-col items-center gap-1 whitespace-nowrap rounded-lg py-2 text-xs active:bg-white/15 aria-disabled:text-white/50 [&>svg]:size-6"
      onClick={onPressed}
    >
      {children}
      {name}
    </button>
  )
}
