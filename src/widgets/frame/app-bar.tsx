import type { ReactNode } from 'react'
import { useNotifier } from '#/base/state/use-notifier'
import { pages } from '#/common/navigation/navigator'
import { look } from '#/platform/platform'
import { IconButton } from '#/widgets/controls/icon-button'
import CaretLeft from '~icons/ph/caret-left'
import { useLayer } from './use-layer'

export interface AppBarProps {
  title: ReactNode
  centerTitle?: boolean
  /** Icons at its end. */
  actions?: ReactNode
}

/** The bar at the top of a screen. */
export function AppBar({ title, centerTitle = look === 'ios', actions }: AppBarProps) {
  const layer = useLayer()
  const isRoot = useNotifier(pages, ({ root }) => root === layer)
  return (
    <header className="z-10 flex shrink-0 items-center bg-card pt-[env(safe-area-inset-top)] shadow-[0_1px_0_var(--line)]">
      <div className={`flex min-h-12 items-center ${centerTitle ? 'flex-1 basis-0' : ''}`}>
        {isRoot ? (
          <div className="w-4" />
        ) : (
          <IconButton label="返回" onPressed={() => pages.back()}>
            <CaretLeft className="size-6" />
          </IconButton>
        )}
      </div>
      <h1 className={`min-w-0 truncate font-medium text-lg ${centerTitle ? '' : 'flex-1'}`}>
        {title}
      </h1>
      <div className={`flex justify-end ${centerTitle ? 'flex-1 basis-0' : ''}`}>{actions}</div>
    </header>
  )
}
