import { useNotifier } from '#/base/state/use-notifier'
import { push } from '#/common/navigation/navigator'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { IconButton } from '#/widgets/controls/icon-button'
import { AppBar, type AppBarProps } from '#/widgets/frame/app-bar'
import { featureIcons } from './feature-icons'

interface MainBarProps extends AppBarProps {
  /** What the icon for all features does on their own screen. */
  onAllFeatures?: () => void
}

/** The bar of a main screen, with the notices and the way to all features in front of its own icons. */
export function MainBar({
  actions,
  onAllFeatures = () => push('/all', { index: 4 }),
  ...bar
}: MainBarProps) {
  return (
    <AppBar
      {...bar}
      actions={
        <>
          <MessageIcon />
          <IconButton label="全部功能" onPressed={onAllFeatures}>
            <featureIcons.allFeatures className="size-6" />
          </IconButton>
          {actions}
        </>
      }
    />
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
