import { useObjectUrl } from '#/base/pictures/use-object-url'
import { NetworkPicture } from '#/widgets/media/network-picture'
import { QrcodeView } from '#/widgets/media/qrcode-view'
import { type DraggableData, type DraggableRaw, transformOf } from './draggable-data'

interface DraggableItemProps {
  item: DraggableData
  isDragged: boolean
  onShowActions: () => void
}

/** An item where it lies. The canvas follows the fingers: they know it by `data-movable`. */
export function DraggableItem({ item, isDragged, onShowActions }: DraggableItemProps) {
  return (
    <button
      type="button"
      data-movable={item.id}
      className={`absolute top-0 left-0 flex text-left ${isDragged ? 'will-change-transform' : ''}`}
      style={{ transform: transformOf(item) }}
      onClick={({ detail: taps }) => {
        // A keyboard cannot press long.
        if (taps === 0) onShowActions()
      }}
    >
      <PosterRawItem raw={item.raw} />
    </button>
  )
}

function PosterRawItem({ raw }: { raw: DraggableRaw }) {
  if (raw.kind === 'media') return <OwnPicture picture={raw.picture} width={raw.width} />
  if (raw.kind !== 'userQrcode') {
    const { text, fontSize, color } = raw
    return (
      <span className="whitespace-pre leading-[1.4]" style={{ fontSize, color }}>
        {text}
      </span>
    )
  }
  const drawn = (
    <span className="size-full bg-white" style={{ padding: raw.margin }}>
      <QrcodeView text={raw.data} className="size-full" />
    </span>
  )
  return (
    <span
      role="img"
      aria-label="我的二维码"
      className="flex"
      style={{ width: raw.size, height: raw.size }}
    >
      <NetworkPicture address={raw.address} className="size-full" fallback={drawn} />
    </span>
  )
}

function OwnPicture({ picture, width }: { picture: Blob; width: number }) {
  const address = useObjectUrl(picture)
  return <img src={address} alt="图片" draggable={false} className="max-w-none" style={{ width }} />
}
