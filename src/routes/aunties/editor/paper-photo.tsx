import type { IdentificationType } from '#/models/api/auntie/details-content'
import { Card } from '#/widgets/frame/card'
import { TabPages } from '#/widgets/frame/tab-pages'
import { MediaSinglePickUploader } from '#/widgets/media/picking/media-single-pick-uploader'
import Plus from '~icons/ph/plus-light'
import type { IdentityEntry } from './identity-entry'
import { paperNames } from './identity-values'

interface PaperPhotoProps {
  entry: IdentityEntry
  type: IdentificationType
}

/** The photo of her passport, or that of her identity card, which fills the rows. */
export function PaperPhoto({ entry, type }: PaperPhotoProps) {
  const isCard = type === 'idcard'
  return (
    <div className="flex justify-center">
      <MediaSinglePickUploader
        className="h-30 w-50"
        retouch
        quality={50}
        placeholder={
          <>
            <Plus className="size-9" />
            添加{paperNames[type]}
          </>
        }
        controller={isCard ? entry.rows.idcardImage : entry.rows.passportImage}
        onUploadSuccess={isCard ? entry.onIDCardUploadSuccess : undefined}
      />
    </div>
  )
}

const types = ['idcard', 'passport'] as const

/** Both photos side by side: the one that is in sight says which papers she has. */
export function PaperPhotoStrip({
  entry,
  type: shown,
  onChanged,
}: PaperPhotoProps & { onChanged: (type: IdentificationType) => void }) {
  return (
    <Card isFlush className="pt-3">
      <TabPages index={types.indexOf(shown)} onSwipe={index => onChanged(types[index] ?? shown)}>
        {types.map(type => (
          <PaperPhoto key={type} entry={entry} type={type} />
        ))}
      </TabPages>
      <div className="flex justify-center">
        {types.map(type => (
          <button
            key={type}
            type="button"
            aria-pressed={type === shown}
            className="flex min-h-11 items-center gap-1.5 px-3 text-hint aria-pressed:text-accent"
            onClick={() => onChanged(type)}
          >
            <i className={`size-3 rounded-full ${type === shown ? 'bg-accent' : 'bg-hint/30'}`} />
            {paperNames[type]}
          </button>
        ))}
      </div>
    </Card>
  )
}
