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
      <AppBar plain centerTitle title={title} actions={actions} />
      <main className="relative flex min-h-0 flex-1 items-center justify-center overflow-hidden">
        {children}
      </main>
      {footer}
    </div>
  )
}
