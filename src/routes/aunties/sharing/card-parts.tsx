import type { ReactNode, Ref } from 'react'
import { workingStore } from '#/common/session/profile-change-notifier'
import type { IconComponent } from '#/widgets/icons/icon-component'
import { NetworkPicture } from '#/widgets/media/network-picture'
import { QrcodeView } from '#/widgets/media/qrcode-view'
import User from '~icons/ph/user-duotone'
import type { CardData } from './card-data'

export interface CardProps {
  data: CardData
  /** The link that its QR code leads to. */
  snapshotUrl: string
  ref?: Ref<HTMLDivElement>
}

export const storeName = () => workingStore()?.name

interface CardSheetProps extends Omit<CardProps, 'data'> {
  className: string
  children: ReactNode
}

/** The paper of both cards, light also at night, with the way to her resume at its foot. */
export function CardSheet({ snapshotUrl, ref, className, children }: CardSheetProps) {
  return (
    <div
      ref={ref}
      className={`light flex h-150 w-100 max-w-[100vw] flex-col overflow-hidden px-4 text-body ${className}`}
    >
      {children}
      <div className="mt-auto flex shrink-0 items-center justify-between px-1 py-3">
        <p className="whitespace-nowrap text-base leading-7">
          <b className="underline decoration-2 decoration-success underline-offset-4">扫一扫</b>{' '}
          获取
          <br />
          阿姨更多详细信息
        </p>
        <QrcodeView text={snapshotUrl} className="size-20" />
      </div>
    </div>
  )
}

/** One that does not load leaves a figure, not an offer to try again that nobody could take up. */
export function Portrait({ address, className }: { address?: string; className: string }) {
  return (
    <NetworkPicture
      address={address}
      className={`rounded-lg border border-line ${className}`}
      fallback={<User className="size-1/2 text-accent" />}
    />
  )
}

interface IconTextProps {
  icon: IconComponent
  wraps?: boolean
  children: ReactNode
}

export function IconText({ icon: Icon, wraps, children }: IconTextProps) {
  return (
    <p className="flex min-w-0 items-center gap-1.5">
      <Icon className="size-4.5 shrink-0 text-accent" />
      <span className={`flex-1 ${wraps ? '' : 'truncate'}`}>{children}</span>
    </p>
  )
}
