import type { Media } from '#/common/uploads/media'
import { allUploaded } from '#/common/uploads/upload-checks'
import { FormGroup } from '#/widgets/form/form-group'
import { TextArea } from '#/widgets/form/inputs/text-area'
import type { Form } from '#/widgets/form/use-form'
import { MediaMultiPickUploader } from '#/widgets/media/picking/media-multi-pick-uploader'

export interface RemarkValues {
  comment: string
  photos: readonly Media[]
}

export const photosUploaded = allUploaded('图片')

interface RemarkGroupProps {
  title: string
  hintText: string
  rows: Form<RemarkValues>['rows']
}

/** The text and the photos of what the staff write about an auntie. */
export function RemarkGroup({ title, hintText, rows }: RemarkGroupProps) {
  return (
    <FormGroup title={title}>
      <TextArea hintText={hintText} maxLength={600} controller={rows.comment} />
      <div className="p-3">
        <MediaMultiPickUploader controller={rows.photos} />
      </div>
    </FormGroup>
  )
}
