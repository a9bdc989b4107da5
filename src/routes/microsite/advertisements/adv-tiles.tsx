import { Media } from '#/common/uploads/media'
import { uploaded } from '#/common/uploads/upload-checks'
import type { MicrositeAdv2 } from '#/models/api/advertisement/microsite-adv-content'
import { ChoiceSingleMediaTile } from '#/widgets/form/choices/choice-single-media-tile'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import type { Form } from '#/widgets/form/use-form'

export interface AdvValues {
  picture?: Media
  title?: string
  subtitle?: string
}

export function advValues({ url, thumbUrl, title, subtitle }: MicrositeAdv2 = {}): AdvValues {
  return { picture: Media.stored(url, thumbUrl), title, subtitle }
}

export const advChecks = {
  picture: uploaded({ missing: '请上传广告图片', failed: '广告图片上传失败，请重新上传' }),
}

interface AdvTilesProps {
  rows: Form<AdvValues>['rows']
  /** The shape of its place on the site. */
  cropRatio: number
}

/** The rows that every advertisement has. */
export function AdvTiles({ rows, cropRatio }: AdvTilesProps) {
  return (
    <>
      <ChoiceSingleMediaTile label="图片" retouch cropRatio={cropRatio} controller={rows.picture} />
      <StringInputTile label="标题" controller={rows.title} />
      <StringInputTile label="副标题" controller={rows.subtitle} />
    </>
  )
}
