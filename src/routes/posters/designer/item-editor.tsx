import { useState } from 'react'
import { channelsOf, isDarkColor } from '#/base/colors'
import { isWhiteSpaceOrNull } from '#/base/texts'
import { pushPopup } from '#/common/navigation/navigator'
import type { Close } from '#/common/navigation/route-types'
import { showToast } from '#/common/navigation/toast'
import { PrimaryButton, SuccessButton } from '#/widgets/controls/buttons'
import { BottomPanel } from '#/widgets/overlays/bottom-panel'
import { Swatches, showColorPicker } from '#/widgets/pickers/color-picker'
import { type DraggableData, type DraggableText, smallestScale } from './draggable-data'

type TextItem = DraggableData<DraggableText>

/** Edits the words, size, angle and colour of a text. Gives nothing when it was cancelled. */
export const showItemEditor = (item: TextItem) =>
  pushPopup<TextItem>(close => <ItemEditor item={item} close={close} />)

function ItemEditor({ item, close }: { item: TextItem; close: Close<TextItem> }) {
  const [text, setText] = useState(item.raw.text)
  const [color, setColor] = useState(item.raw.color)
  const [scale, setScale] = useState(item.scale)
  const [angle, setAngle] = useState(item.angle)

  function confirm() {
    if (isWhiteSpaceOrNull(text)) showToast('请输入文字内容', { gravity: 'bottom' })
    else close({ ...item, scale, angle, raw: { ...item.raw, text, color } })
  }

  return (
    <BottomPanel label="编辑文字">
      <div className="grid shrink-0 grid-cols-2 gap-2 border-line border-b px-3 py-2">
        <PrimaryButton buttonType="outline" onPressed={() => close()}>
          取消
        </PrimaryButton>
        <SuccessButton buttonType="outline" onPressed={confirm}>
          确定
        </SuccessButton>
      </div>
      <div className="min-h-0 divide-y divide-line overflow-y-auto overscroll-contain px-3">
        <label className="flex flex-col gap-1 py-2 text-base">
          文字内容：
          <textarea
            ref={item.raw.text ? undefined : focus}
            // Its ground is the one that the colour can be read on.
            className={`h-25 resize-none rounded-lg bg-page p-2 outline-none placeholder:text-hint ${isDarkColor(channelsOf(color)) ? 'light' : 'dark'}`}
            style={{ color, fontSize: item.raw.fontSize }}
            placeholder="请输入文字内容"
            value={text}
            onChange={event => setText(event.target.value)}
          />
        </label>
        <Slider label="大小：" min={smallestScale} max={5} value={scale} onChanged={setScale} />
        <Slider
          label="旋转："
          min={-1}
          max={1}
          // Fingers leave what leans to the left just below a whole turn.
          value={angle > Math.PI ? angle - 2 * Math.PI : angle}
          onChanged={setAngle}
        />
        <div className="flex items-center py-1">
          <Swatches isRow value={color} onChanged={setColor} />
          <button
            type="button"
            className="min-h-11 shrink-0 border-line border-l pl-3 text-accent active:opacity-50"
            onClick={async () => setColor((await showColorPicker(color)) ?? color)}
          >
            更多颜色
          </button>
        </div>
      </div>
    </BottomPanel>
  )
}

function focus(field: HTMLElement | null) {
  field?.focus({ preventScroll: true })
}

interface SliderProps {
  label: string
  min: number
  max: number
  /** One outside the range stands at its end, and stays as it is until the slider is moved. */
  value: number
  onChanged: (value: number) => void
}

function Slider({ label, onChanged, ...range }: SliderProps) {
  return (
    <label className="flex items-center text-base">
      {label}
      <input
        type="range"
        step={0.05}
        className="h-11 min-w-0 flex-1 accent-accent"
        onChange={event => onChanged(event.target.valueAsNumber)}
        {...range}
      />
    </label>
  )
}
