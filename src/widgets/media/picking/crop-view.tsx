/*
 * Shows a picture behind a crop frame and turns gestures into new crops, which go out through
 * `onCrop` and must come back in `edit` to be seen. Lengths are counted in widths of the unturned
 * picture, from its middle, and a crop's `x` and `y` are its centre. The measured stage gives the
 * scale from these units to screen pixels. A gesture that starts on a handle resizes the crop; one
 * that starts elsewhere moves or zooms it.
 */
import { useLayoutEffect, useRef, useState } from 'react'
import {
  type Crop,
  moveCrop,
  type PictureEdit,
  type Point,
  resizeCrop,
  type Size,
} from '#/base/pictures/picture-edit'
import { type Gesture, useGesture } from '#/widgets/media/use-gesture'

interface CropViewProps {
  address?: string
  /** In pixels. */
  picture: Size
  bounds: Size
  edit: PictureEdit
  ratio?: number
  onCrop: (crop: Crop) => void
}

/** Keeps the handles away from the edge of the screen, where a swipe means back. */
const margin = 28

const steps = [-1, 0, 1]
/**
 * Row by row without the middle: 0 is the top left, 4 the right edge. `data-handle` holds a place
 * in this list, also when a `ratio` leaves only the corners drawn.
 */
const handles = steps.flatMap(y => steps.map(x => ({ x, y }))).filter(({ x, y }) => x || y)

/** A frame that fills the room, over a picture that fingers move and pinch. Its handles crop. */
export function CropView({ address, picture, bounds, edit, ratio, onCrop }: CropViewProps) {
  const { crop, orientation } = edit
  const [stage, room] = useRoom()
  const [drag, setDrag] = useState<{ handle?: Point; start: Crop }>()
  // While a handle is held the picture stands still, and the frame fills the room again afterwards.
  const shown = drag?.handle ? drag.start : crop
  // A room of 300 by 600 and a crop of 0.5 by 0.5 give min(600, 1200) = 600, so the frame is 300
  // pixels square. Until the room is measured this is 0, and nothing is drawn.
  const scale = Math.min(room.width / shown.width, room.height / shown.height)

  function follow({ by, zoom, focus }: Gesture) {
    if (!drag) return
    const { handle, start } = drag
    if (handle) {
      // Reckoned from `start` and not from the latest crop, so `by` has to be the whole way since
      // the start.
      onCrop(resizeCrop(start, bounds, handle, { x: by.x / scale, y: by.y / scale }, ratio))
      return
    }
    // A pinch changes `scale` on its way, so the point under the fingers is found with the scale
    // that `start` had.
    const first = Math.min(room.width / start.width, room.height / start.height)
    const held = { x: start.x + focus.x / first, y: start.y + focus.y / first }
    // Negative, since a picture pulled to the right shifts the crop to the left.
    onCrop(moveCrop(start, bounds, { x: -by.x / scale, y: -by.y / scale }, zoom, held))
  }

  const gesture = useGesture({
    onStart(target) {
      const index = target instanceof HTMLElement ? target.dataset.handle : undefined
      // `index` is a string, so "0" counts as true and the top left handle is found.
      setDrag({ start: crop, handle: index ? handles[Number(index)] : undefined })
    },
    onMove: follow,
    onEnd: () => setDrag(undefined),
  })

  // With `shown.x` at 0.25 and a scale of 600, the picture's middle lands 150 pixels left of the
  // stage's.
  const place = ({ x, y }: Point) =>
    `translate(-50%, -50%) translate(${(x - shown.x) * scale}px, ${(y - shown.y) * scale}px)`
  // A transition would lag behind the finger, so it runs only between gestures.
  const moving = `absolute top-1/2 left-1/2 ${drag ? '' : 'transition-all duration-(--move)'}`

  return (
    <div ref={stage} className="absolute inset-0 touch-none select-none" {...gesture}>
      {scale > 0 && (
        <>
          <img
            src={address}
            alt=""
            draggable={false}
            className={`max-w-none will-change-transform ${moving}`}
            style={{
              width: picture.width,
              height: picture.height,
              transform: `${place({ x: 0, y: 0 })} scale(${scale / picture.width}) matrix(${orientation}, 0, 0)`,
            }}
          />
          <div
            className={`border border-white shadow-[0_0_0_100vmax_rgb(0_0_0/0.6)] ${moving}`}
            style={{
              width: crop.width * scale,
              height: crop.height * scale,
              transform: place(crop),
            }}
          >
            <i className="absolute inset-x-1/3 inset-y-0 border-white/35 border-x" />
            <i className="absolute inset-x-0 inset-y-1/3 border-white/35 border-y" />
            {handles.map(
              ({ x, y }, index) =>
                (!ratio || (x !== 0 && y !== 0)) && (
                  <Handle key={`${x} ${y}`} {...{ x, y, index }} />
                ),
            )}
          </div>
        </>
      )}
    </div>
  )
}

/** A short, thick piece of the frame, with room for a finger around it. */
function Handle({ x, y, index }: Point & { index: number }) {
  // Widths go top, right, bottom, left: the top left corner gets 3, 0, 0, 3.
  const width = (isAtEdge: boolean) => (isAtEdge ? 3 : 0)
  return (
    <span
      data-handle={index}
      className="absolute -m-5.5 size-11 p-3"
      style={{ left: `${50 + 50 * x}%`, top: `${50 + 50 * y}%` }}
    >
      <i
        className="pointer-events-none block size-5 border-white"
        style={{
          borderWidth: [y < 0, x > 0, y > 0, x < 0].map(is => `${width(is)}px`).join(' '),
          transform: `translate(${-7 * x}px, ${-7 * y}px)`,
        }}
      />
    </span>
  )
}

function useRoom() {
  const stage = useRef<HTMLDivElement>(null)
  const [room, setRoom] = useState<Size>({ width: 0, height: 0 })
  useLayoutEffect(() => {
    const element = stage.current
    if (!element) return
    const observer = new ResizeObserver(() =>
      setRoom({
        width: element.clientWidth - 2 * margin,
        height: element.clientHeight - 2 * margin,
      }),
    )
    // Observing also reports the size once at the start, which is the first measurement.
    observer.observe(element)
    return () => observer.disconnect()
  }, [])
  return [stage, room] as const
}
