import type { ReactNode } from 'react'
import { useNotifier } from '#/base/state/use-notifier'
import { pages, push } from '#/common/navigation/navigator'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { look } from '#/platform/platform'
import { IconButton } from '#/widgets/controls/icon-button'
import { featureIcons } from '#/widgets/icons/feature-icons'
import CaretLeft from '~icons/ph/caret-left'
import { useEntry } from './use-entry'

interface AppBarProps {
  title: ReactNode
  centerTitle?: boolean
  /** Stand behind the icons that every bar has. */
  actions?: ReactNode
  /** Leaves out the icons that every bar has. */
  plain?: boolean
  /** What the icon for all features does on their own screen. */
  onAllFeatures?: () => void
}

/** The bar at the top of a screen. */
export function AppBar({
  title,
  centerTitle = look === 'ios',
  actions,
  plain,
  onAllFeatures,
}: AppBarProps) {
  const entry = useEntry()
  const isRoot = useNotifier(pages, ({ root }) => root === entry)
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
      <div className={`flex justify-end ${centerTitle ? 'flex-1 basis-0' : ''}`}>
        {!plain && (
          <>
            <MessageIcon />
            <IconButton
              label="全部功能"
              onPressed={onAllFeatures ?? (() => push('/all', { index: 4 }))}
            >
              <featureIcons.allFeatures className="size-6" />
            </IconButton>
          </>
        )}
        {actions}
      </div>
    </header>
  )
}

function MessageIcon() {
  const count = useNotifier(profileNotifier, ({ messageCount }) => messageCount)
  return (
    <IconButton
      label={count ? `消息，${count} 条未读` : '消息'}
      onPressed={() => push('/messages')}
    >
      <featureIcons.messages className="size-6" />
      {count > 0 && (
        <span className="absolute top-1 left-5.5 flex h-4 min-w-4 items-center justify-center whitespace-nowrap rounded-full bg-danger px-0.75 text-on-accent text-xs leading-none">
          {count > 99 ? <span className="mb-1.5">...</span> : count}
        </span>
      )}
    </IconButton>
  )
}
