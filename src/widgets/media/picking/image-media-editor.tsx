import { useEffect, useState } from 'react'
import {
  boundsOf,
  type Orientation,
  orientations,
  type PictureEdit,
  reorient,
  type Size,
  unedited,
} from '#/base/pictures/picture-edit'
import { reencode } from '#/base/pictures/reencode'
import { useObjectUrl } from '#/base/pictures/use-object-url'
import { pushPage } from '#/common/navigation/navigator'
import type { Close } from '#/common/navigation/route-types'
import { showToast } from '#/common/navigation/toast'
import { isDark } from '#/platform/platform'
import { DoneButton } from '#/widgets/controls/bar-buttons'
import { Spinner } from '#/widgets/controls/spinner'
import { DarkScreen, Tool } from '#/widgets/media/dark-screen'
import { showLoading } from '#/widgets/overlays/dialogs'
import ArrowArcLeft from '~icons/ph/arrow-arc-left'
import ArrowArcRight from '~icons/ph/arrow-arc-right'
import ClockCounterClockwise from '~icons/ph/clock-counter-clockwise'
import FlipHorizontal from '~icons/ph/flip-horizontal'
import FlipVertical from '~icons/ph/flip-vertical'
import { CropView } from './crop-view'

/**
 * Lets the user crop, mirror and turn a photo; `cropRatio` fixes the frame's width by height. Gives
 * a JPEG under the same name, and nothing when the page was left without "完成".
 */
export function editImage(file: File, cropRatio?: number) {
  return pushPage<File>(close => <ImageMediaEditor {...{ file, cropRatio, close }} />)
}

interface ImageMediaEditorProps {
  file: File
  cropRatio?: number
  close: Close<File>
}

const fullSize = { width: Infinity, height: Infinity }

function ImageMediaEditor({ file, cropRatio, close }: ImageMediaEditorProps) {
  const { picture, hasFailed } = useScreenCopy(file)
  const address = useObjectUrl(picture?.blob)
  const [edited, setEdited] = useState<PictureEdit>()
  const edit = edited ?? (picture && unedited(picture, cropRatio))

  const apply = (step: Orientation) => () =>
    setEdited(picture && edit && reorient(edit, step, picture, cropRatio))

  async function save() {
    const hide = showLoading()
    const blob = await reencode(file, 'image/jpeg', 95, { edit, cover: fullSize }).catch(() => {})
    hide()
    if (blob) close(new File([blob], file.name, { type: blob.type }))
    else showToast('图片无法保存, 请重试!')
  }

  return (
    <DarkScreen
      title="编辑图片"
      actions={
        <DoneButton buttonType={isDark() ? 'outline' : 'flat'} disabled={!edit} onPressed={save}>
          完成
        </DoneButton>
      }
      footer={
        <div className="flex justify-center py-1">
          <Tool name="水平翻转" onPressed={apply(orientations.mirrorLeftRight)}>
            <FlipHorizontal />
          </Tool>
          <Tool name="垂直翻转" onPressed={apply(orientations.mirrorTopBottom)}>
            <FlipVertical />
          </Tool>
          <Divider />
          <Tool name="向左旋转" onPressed={apply(orientations.turnLeft)}>
            <ArrowArcLeft />
          </Tool>
          <Tool name="向右旋转" onPressed={apply(orientations.turnRight)}>
            <ArrowArcRight />
          </Tool>
          <Divider />
          <Tool name="图像还原" onPressed={() => setEdited(undefined)}>
            <ClockCounterClockwise />
          </Tool>
        </div>
      }
    >
      {picture && edit ? (
        <CropView
          address={address}
          picture={picture}
          bounds={boundsOf(picture, edit.orientation)}
          edit={edit}
          ratio={cropRatio}
          onCrop={crop => setEdited({ ...edit, crop })}
        />
      ) : hasFailed ? (
        '图片无法读取'
      ) : (
        <Spinner />
      )}
    </DarkScreen>
  )
}

/** A copy that is light enough to follow the finger. */
function useScreenCopy(file: File) {
  const [copy, setCopy] = useState<{ picture?: Size & { blob: Blob }; hasFailed?: true }>({})
  useEffect(() => {
    async function load() {
      const blob = await reencode(file, 'image/jpeg', 90)
      const bitmap = await createImageBitmap(blob)
      setCopy({ picture: { blob, width: bitmap.width, height: bitmap.height } })
      bitmap.close()
    }
    load().catch(() => setCopy({ hasFailed: true }))
  }, [file])
  return copy
}

const Divider = () => <i className="my-2 w-px bg-white/30" />
