import { lastFour } from '#/base/texts'
import { NetworkPicture } from '#/widgets/media/network-picture'
import User from '~icons/ph/user'

/** Insurers, examiners and hospitals tell aunties of one name apart by their identity cards. */
export interface CardHolder {
  name?: string
  cardId?: string
}

/** "王秀英(*0028)". */
export const holderText = ({ name = '', cardId }: CardHolder) => name + lastFour(cardId)

export function HolderName({ name, cardId }: CardHolder) {
  return (
    <span className="min-w-0 flex-1 text-base">
      {name}
      <span className="inline-block text-hint text-sm">{lastFour(cardId)}</span>
    </span>
  )
}

interface HolderLineProps extends CardHolder {
  avatar?: string
  /** Stands in for `avatar` where that is only a path. */
  avatarShow?: string
  isLarge?: boolean
}

/** Her photo and her name. */
export function HolderLine({ avatar, avatarShow, isLarge, name, cardId }: HolderLineProps) {
  return (
    <span className="flex min-w-0 flex-1 items-center gap-2 py-2">
      <NetworkPicture
        address={avatarShow ?? avatar}
        className={`rounded-card ${isLarge ? 'size-11 min-[360px]:size-15' : 'size-10'}`}
        fallback={<User className="size-6" />}
      />
      <HolderName name={name} cardId={cardId} />
    </span>
  )
}
