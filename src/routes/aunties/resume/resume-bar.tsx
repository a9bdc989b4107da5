import { readable } from '#/base/colors'
import { push, pushPage } from '#/common/navigation/navigator'
import { modules } from '#/domains/shell/modules'
import { AuntieContractsRoute } from '#/routes/aunties/schedules/auntie-contracts-route'
import { shareResume } from '#/routes/aunties/sharing/share-resume'
import type { IconComponent } from '#/widgets/icons/icon-component'
import ChatText from '~icons/ph/chat-teardrop-text-duotone'
import Coins from '~icons/ph/coins-duotone'
import Pencil from '~icons/ph/pencil-simple-line-duotone'
import Phone from '~icons/ph/phone-duotone'
import ShareNetwork from '~icons/ph/share-network-duotone'
import { callAuntie } from './call-auntie'
import type { AuntieProps } from './load-auntie'

const credits = modules['/additional/3']

interface ResumeBarProps extends AuntieProps {
  onEdit: () => void
  /** The user is back from the comments, which her resume shows. */
  onCommentsSeen: () => void
}

/** The six things that are done most often with an auntie. */
export function ResumeBar({ auntie, onChanged, onEdit, onCommentsSeen }: ResumeBarProps) {
  const { unicode, name } = auntie
  const avatar = auntie.avatarShow || auntie.avatar
  return (
    <div className="flex shrink-0 border-line border-t bg-card pb-[env(safe-area-inset-bottom)]">
      <Shortcut
        label="信用查询"
        icon={credits.icon}
        color={readable(credits.color)}
        onPressed={() => push('/aunties/credits', { auntie })}
      />
      <Shortcut
        label="资金/合同"
        icon={Coins}
        onPressed={() => pushPage(<AuntieContractsRoute auntie={{ unicode, name }} />)}
      />
      <Shortcut label="编辑" icon={Pencil} onPressed={onEdit} />
      <Shortcut
        label="评价/备注"
        icon={ChatText}
        onPressed={() =>
          push('/evaluations/auntie', { unicode, name, avatar }).then(onCommentsSeen)
        }
      />
      <Shortcut label="分享" icon={ShareNetwork} onPressed={() => shareResume(unicode)} />
      <Shortcut label="电话" icon={Phone} onPressed={() => callAuntie({ auntie, onChanged })} />
    </div>
  )
}

interface ShortcutProps {
  label: string
  icon: IconComponent
  color?: string
  onPressed: () => void
}

function Shortcut({ label, icon: Icon, color, onPressed }: ShortcutProps) {
  return (
    <button
      type="button"
      className="flex min-h-14 min-w-11 flex-auto flex-col items-center justify-center gap-0.5 whitespace-nowrap text-xs active:bg-hint/10 min-[360px]:flex-1"
      onClick={() => onPressed()}
    >
      <span className="text-accent" style={{ color }}>
        <Icon className="size-6" />
      </span>
      {label}
    </button>
  )
}
