import { useState } from 'react'
import { HexColorPicker } from 'react-colorful'
import { channelsOf, isDarkColor, shadesOf } from '#/base/colors'
import { pushDialog } from '#/common/navigation/navigator'
import type { Close } from '#/common/navigation/route-types'
import { SegmentedBar } from '#/widgets/controls/segmented-bar'
import { DialogCard } from '#/widgets/overlays/dialogs'
import Check from '~icons/ph/check-bold'

/** Sixteen hues from red to orange, each followed by its accent, and three quiet ones. */
const presets = `
  #f44336 #ff5252 #e91e63 #ff4081 #9c27b0 #e040fb #673ab7 #7c4dff
  #3f51b5 #536dfe #2196f3 #448aff #03a9f4 #40c4ff #00bcd4 #18ffff
  #009688 #64ffda #4caf50 #69f0ae #8bc34a #b2ff59 #cddc39 #eeff41
  #ffeb3b #ffff00 #ffc107 #ffd740 #ff9800 #ffab40 #ff5722 #ff6e40
  #795548 #607d8b #9e9e9e`
  .trim()
  .split(/\s+/)

interface SwatchesProps {
  colors?: readonly string[]
  /** Round ones in a row that scrolls, in place of squares that wrap. */
  isRow?: boolean
  value: string
  onChanged: (color: string) => void
}

/** Colours to choose by a tap, each a "#rrggbb". */
export function Swatches({ colors = presets, isRow, value, onChanged }: SwatchesProps) {
  return (
    <div
      className={`flex ${isRow ? 'min-w-0 overflow-x-auto [scrollbar-width:none]' : 'mx-auto w-fit max-w-61.25 flex-wrap'}`}
    >
      {colors.map(color => (
        <button
          key={color}
          type="button"
          aria-label={color}
          aria-pressed={color === value}
          className={`shrink-0 active:opacity-60 ${isRow ? 'px-1.25 py-1.75' : 'p-[2.5px]'}`}
          onClick={() => onChanged(color)}
        >
          <span
            className={`flex size-7.5 items-center justify-center border border-hint/20 ${isRow ? 'rounded-full' : 'rounded'} ${isDarkColor(channelsOf(color)) ? 'text-white' : 'text-black'}`}
            style={{ background: color }}
          >
            {color === value && <Check />}
          </span>
        </button>
      ))}
    </div>
  )
}

/** Asks for any colour, from `first` on. Gives nothing when it was cancelled. */
export const showColorPicker = (first: string) =>
  pushDialog<string>(close => <ColorPicker first={first} close={close} />)

function ColorPicker({ first, close }: { first: string; close: Close<string> }) {
  const [page, setPage] = useState(0)
  // Its shades stay where they are while one of them is chosen.
  const [hue, setHue] = useState(first)
  const [color, setColor] = useState(first)

  function choose(hue: string) {
    setHue(hue)
    setColor(hue)
  }

  return (
    <DialogCard
      content={
        <div className="-my-2 flex flex-col gap-2">
          <SegmentedBar titles={['预设颜色', '自定义']} index={page} onSelect={setPage} />
          <h2>{page === 0 ? '请选择颜色' : '请选择颜色和色泽'}</h2>
          {page === 0 ? (
            <>
              <Swatches value={hue} onChanged={choose} />
              <h2>请选择色泽</h2>
            </>
          ) : (
            <HexColorPicker style={{ width: '100%', height: 206 }} color={hue} onChange={choose} />
          )}
          <Swatches colors={shadesOf(hue)} value={color} onChanged={setColor} />
        </div>
      }
      actions={[
        { text: '取消', result: false },
        { text: '确定', result: true },
      ]}
      close={isConfirmed => close(isConfirmed ? color : undefined)}
    />
  )
}
