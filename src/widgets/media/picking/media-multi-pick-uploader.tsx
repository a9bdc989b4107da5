import { type ReactNode, useEffect } from 'react'
import { useController } from '#/base/state/use-controller'
import type { ValueController } from '#/base/state/value-controller'
import { nextTask } from '#/base/tasks/next-task'
import type { Media } from '#/common/uploads/media'
import { type Move, Reorderable } from '#/widgets/lists/reorderable'
import { MediaPreviewer } from '#/widgets/media/viewing/media-previewer'
import { showMediaActions } from './media-actions'
import { MediaPicker } from './media-picker'
import { pickMedia } from './pick-media'
import { startUpload, type UploadProps } from './start-upload'
import { takeUpUnsaved } from './unsaved'

interface MediaMultiPickUploaderProps extends UploadProps {
  /** A row of `useForm<{ photos: readonly Media[] }>`, say. */
  controller?: ValueController<readonly Media[]>
  /** With `register`: no other grid's. What was not saved when the grid closed is there when it opens again. */
  name?: string
  /** Asked first: only true removes the medium. */
  onDelete?: (media: Media) => Promise<boolean | undefined>
  /** Cells of 80 points that a long press moves, in place of four columns. */
  reorderable?: boolean
  /** Runs once the medium has moved. False puts it back where it was. */
  onMediaReorder?: (move: Move<Media>) => Promise<boolean>
  /** What the last cell shows in place of the plus. */
  placeholder?: ReactNode
}

/** The photos and videos of a form, and a cell that adds up to nine at a time. */
export function MediaMultiPickUploader(props: MediaMultiPickUploaderProps) {
  const { name, onDelete, reorderable, onMediaReorder, placeholder } = props
  const [controller, medias = []] = useController(props.controller)
  useEffect(() => (name ? takeUpUnsaved(controller, name) : undefined), [controller, name])
  const size = reorderable ? 'size-20' : 'aspect-square'

  async function add() {
    for (const file of await pickMedia({ maxPicked: 9 })) {
      // Nine cells drawn in one go would make a slow phone stutter.
      await nextTask()
      controller.value = [...(controller.value ?? []), startUpload(file, props)]
    }
  }

  async function remove(media: Media) {
    if (onDelete && !(await onDelete(media))) return
    controller.value = controller.value?.filter(other => other !== media)
  }

  async function reorder(move: Move<Media>) {
    controller.value = move.items
    if ((await onMediaReorder?.(move)) === false) controller.value = medias
  }

  const cell = (media: Media) => (
    <MediaPreviewer
      key={media.key}
      media={media}
      enableVideoThumb={!reorderable}
      className={`rounded-[5px] ${size}`}
      onPressed={() => showMediaActions(media, { name: '删除', perform: () => remove(media) })}
    />
  )
  const addCell = (
    <MediaPicker className={size} onPressed={add}>
      {placeholder}
    </MediaPicker>
  )

  return reorderable ? (
    <Reorderable
      layout="wrap"
      className="gap-2 p-2"
      items={medias}
      keyOf={media => media.key}
      onReorder={reorder}
      trailing={addCell}
    >
      {cell}
    </Reorderable>
  ) : (
    <div className="grid grid-cols-4 gap-2">
      {medias.map(cell)}
      {addCell}
    </div>
  )
}
