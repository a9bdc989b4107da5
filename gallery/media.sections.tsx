/*
 * Shows uploaders inside a form, a photo grid and a list that is sorted by dragging. The upload
 * section binds its pickers to the rows of one form, whose save runs with checks on the logo and
 * the photos but sends nothing. The addresses in `urls` feed both the stored media of that form
 * and the photo grid.
 */
import { useState } from 'react'
import { Media } from '#/common/uploads/media'
import { allUploaded, uploaded } from '#/common/uploads/upload-checks'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { ChoiceSingleMediaTile } from '#/widgets/form/choices/choice-single-media-tile'
import { FormGroup } from '#/widgets/form/form-group'
import { useSave } from '#/widgets/form/save-form'
import { useForm } from '#/widgets/form/use-form'
import { Card, CardStack } from '#/widgets/frame/card'
import { Reorderable } from '#/widgets/lists/reorderable'
import { PhotoGrid } from '#/widgets/media/photo-grid'
import { MediaMultiPickUploader } from '#/widgets/media/picking/media-multi-pick-uploader'
import { MediaSinglePickUploader } from '#/widgets/media/picking/media-single-pick-uploader'

/**
 * The leading slash resolves each path against the origin, so the folder the gallery itself is
 * served from does not matter.
 */
const urls = ['female/Y10001.png', 'male/U1002.png', 'videos/cleaning.mp4', 'none.png'].map(
  path => new URL(`/files/${path}`, location.href).href,
)
const stored = urls.map(remotePath => Media.remote({ remotePath }))

type Values = {
  logo: Media
  code: Media
  photos: readonly Media[]
  sorted: readonly Media[]
  free: Media
}

export const sections = {
  上传: function Uploads() {
    // Only `code` and `sorted` start with values; `logo`, `photos` and `free` start without one.
    // The first stored item is the same `Media` object in both rows.
    const form = useForm<Values>({ code: stored[0], sorted: stored })
    const save = useSave(form, {
      checks: {
        logo: uploaded({ failed: '图片上传失败', running: '图片正在上传' }),
        photos: allUploaded('图片'),
      },
      // Resolves at once without storing anything, so a save here tries out the checks and the
      // message alone.
      save: async () => {},
      savedText: '保存成功',
    })
    return (
      <CardStack>
        <FormGroup>
          <ChoiceSingleMediaTile label="Logo" retouch cropRatio={1} controller={form.rows.logo} />
          <ChoiceSingleMediaTile label="收款二维码" controller={form.rows.code} />
        </FormGroup>
        <Card>
          <MediaMultiPickUploader controller={form.rows.photos} />
        </Card>
        <PrimaryButton disabled={!form.isChanged} onPressed={save}>
          保存
        </PrimaryButton>
        <FormGroup title="长按排序">
          <MediaMultiPickUploader reorderable controller={form.rows.sorted} />
        </FormGroup>
        <MediaSinglePickUploader
          retouch
          autoUpload={false}
          className="h-50"
          placeholder="自由裁剪"
          controller={form.rows.free}
        />
      </CardStack>
    )
  },
  照片: () => <PhotoGrid className="p-3" photos={urls.map(url => ({ url }))} />,
  拖动排序: function Rows() {
    // The numbers 1 to 30 are unique and move with their rows, so they can serve as keys; a key
    // made from the position would change with each move.
    const [rows, setRows] = useState(() => Array.from({ length: 30 }, (_, index) => index + 1))
    return (
      <Reorderable
        className="divide-y divide-line"
        items={rows}
        keyOf={row => row}
        onReorder={({ items }) => setRows(items)}
      >
        {row => <div className="bg-card p-4">服务项目 {row}</div>}
      </Reorderable>
    )
  },
}
