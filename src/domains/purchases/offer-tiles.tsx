import type { ReactNode } from 'react'
import { Media } from '#/common/uploads/media'
import { CheckedLabelGridView } from '#/widgets/controls/checked-label-grid-view'
import { type MarkedTileProps, Tile } from '#/widgets/form/tile'
import { MediaPreviewer } from '#/widgets/media/viewing/media-previewer'

interface NoticeTileProps extends MarkedTileProps {
  tone?: keyof typeof tones
  children: ReactNode
}

const tones = { hint: 'text-hint', danger: 'text-danger', price: 'text-lg text-success' }

/** A row that tells a price, or why there is nothing to choose. */
export function NoticeTile({ tone = 'hint', children, ...tile }: NoticeTileProps) {
  return (
    <Tile {...tile} suffixHold={false}>
      <p className={`flex min-h-12.5 items-center px-2 ${tones[tone]}`}>{children}</p>
    </Tile>
  )
}

interface OfferTileProps<T> extends MarkedTileProps {
  label: string
  offers: readonly T[]
  /** Stands in place of the labels where there are none. */
  emptyText: string
  emptyTone?: NoticeTileProps['tone']
  value: T | undefined
  columns?: number
  /** Stands beside the labels, or below them on a narrow phone. */
  aside?: ReactNode
  /** Unless the row is required, a tap on what is chosen gives nothing. */
  onChanged: (offer: T | undefined) => void
}

/** A row of labels whose choice is the screen's to make: what one row offers follows from another. */
export function OfferTile<T>({
  offers,
  emptyText,
  emptyTone,
  value,
  columns = 2,
  aside,
  onChanged,
  ...tile
}: OfferTileProps<T>) {
  if (!offers.length) {
    return (
      <NoticeTile {...tile} tone={emptyTone}>
        {emptyText}
      </NoticeTile>
    )
  }
  return (
    <Tile {...tile} suffixHold={false}>
      <div className="flex flex-wrap items-start gap-2 p-2">
        <div className="min-w-28 flex-1">
          <CheckedLabelGridView
            label={tile.label.trim()}
            items={offers}
            extraItems={[]}
            selectedItems={value === undefined ? [] : [value]}
            minSelection={tile.required ? 1 : 0}
            maxSelection={1}
            crossAxisCount={columns}
            onSelectedItemsChanged={([offer]) => onChanged(offer)}
          />
        </div>
        {aside}
      </div>
    </Tile>
  )
}

interface OfferPictureProps {
  address?: string
  fit?: 'cover' | 'contain'
  /** Its size. */
  className: string
}

/** The picture of what is chosen, which a tap enlarges. */
export function OfferPicture({ address, fit, className }: OfferPictureProps) {
  const media = Media.stored(address)
  return (
    media && <MediaPreviewer media={media} fit={fit} className={`rounded-[5px] ${className}`} />
  )
}
