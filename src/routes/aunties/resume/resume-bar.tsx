import { readable } from '#/base/colors'
import { push, pushPage } from '#/common/navigation/navigator'
import { modules } from '#/domains/shell/modules'
import { AuntieContractsRoute } from '#/routes/aunties/schedules/auntie-contracts-route'
import { shareResume } from '#/routes/aunties/sharing/share-resume'
import { IconAction, IconBar } from '#/widgets/controls/icon-bar'
import ChatText from '~icons/ph/chat-teardrop-text-duotone'
import Coins from '~icons/ph/coins-duotone'
import Pencil from '~icons/ph/pencil-simple-line-duotone'
import Phone from '~icons/ph/phone-duotone'
import ShareNetwork from '~icons/ph/share-network-duotone'
import { callAuntie } from './call-auntie'
import type { ResumeAuntie } from './load-auntie'

const credits = modules['/additional/3']
const accent = 'var(--accent)'

interface ResumeBarProps {
  auntie: ResumeAuntie
  onEdit: () => void
  /** The user is back from the comments, which her resume shows. */
  onCommentsSeen: () => void
}

/** The six things that are done most often with an auntie. */
export function ResumeBar({ auntie, onEdit, onCommentsSeen }: ResumeBarProps) {
  const { unicode, name } = auntie
  const avatar = auntie.avatarShow || auntie.avatar
  return (
    <IconBar>
      <IconAction
        label="信用查询"
        icon={credits.icon}
        iconColor={readable(credits.color)}
        onPressed={() => push('/aunties/credits', { auntie })}
      />
      <IconAction
        label="资金/合同"
        icon={Coins}
        iconColor={accent}
        onPressed={() => pushPage(<AuntieContractsRoute auntie={{ unicode, name }} />)}
      />
      <IconAction label="编辑" icon={Pencil} iconColor={accent} onPressed={onEdit} />
      <IconAction
        label="评价/备注"
        icon={ChatText}
        iconColor={accent}
        onPressed={() =>
          push('/evaluations/auntie', { unicode, name, avatar }).then(onCommentsSeen)
        }
      />
      <IconAction
        label="分享"
        icon={ShareNetwork}
        iconColor={accent}
        onPressed={() => shareResume(unicode)}
      />
      <IconAction
        label="电话"
        icon={Phone}
        iconColor={accent}
        onPressed={() => callAuntie(auntie)}
      />
    </IconBar>
  )
}
