import { Tile, type TileProps } from '#/widgets/form/tile'
import { MediaThumb } from '#/widgets/media/media-thumb'
import { type SinglePickProps, useSinglePick } from '#/widgets/media/picking/use-single-pick'
import ImageBroken from '~icons/ph/image-broken'

/**
 * The row for one picture, which is uploaded as soon as it is picked.
 *
 *     const form = useForm<Values>({ logo: Media.stored(company.logo) })
 *     checks={{ logo: uploaded({ failed: '图片上传失败，请重新上传' }) }}
 *     save={({ logo }) => api.save({ logo: logo?.remotePath })}
 *     <ChoiceSingleMediaTile label="Logo" controller={form.rows.logo} />
 */
export function ChoiceSingleMediaTile({
  label,
  ...pick
}: Pick<TileProps, 'label'> & SinglePickProps) {
  const { media, isRequired, showActions } = useSinglePick(pick)
  return (
    <Tile label={label} required={isRequired} onPressed={showActions}>
      <span className="flex min-h-12.5 items-center justify-end">
        {media ? (
          <span className="relative size-10 rounded-[5px]">
            <MediaThumb media={media} fallback={<ImageBroken className="size-5" />} />
          </span>
        ) : (
          <span className="text-danger text-sm">未上传</span>
        )}
      </span>
    </Tile>
  )
}
