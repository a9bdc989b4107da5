import { type Ref, useEffectEvent, useLayoutEffect, useRef, useState } from 'react'
import type { Size } from '#/base/pictures/picture-edit'
import type { Background } from '#/domains/promotion/poster-background'
import type { Sender } from '#/domains/promotion/sender'
import { Tool } from '#/widgets/media/dark-screen'
import { editImage } from '#/widgets/media/picking/image-media-editor'
import { pickMedia } from '#/widgets/media/picking/pick-media'
import { showBottomChoices } from '#/widgets/pickers/bottom-choices'
import IdentificationCard from '~icons/ph/identification-card'
import Picture from '~icons/ph/image'
import QrCode from '~icons/ph/qr-code'
import TextIcon from '~icons/ph/text-t'
import {
  cardItems,
  type DraggableData,
  type DraggableRaw,
  type DraggableText,
  has,
  isText,
  layOut,
  newItem,
  newText,
} from './draggable-data'
import { DraggableItem } from './draggable-item'
import { showItemEditor } from './item-editor'
import { useItemGestures } from './use-item-gestures'

interface PosterDesignerProps {
  /** What is to be on the picture. */
  ref: Ref<HTMLDivElement>
  background: Background
  sender: Sender
}

/** A poster with its items, the later above the earlier, and the tools that add more. */
export function PosterDesigner({ ref, background, sender }: PosterDesignerProps) {
  const [items, setItems] = useState<readonly DraggableData[]>([])
  const [stage, room] = useRoom(room => {
    if (!items.length) setItems(cardItems(sender, layOut(background, room)))
  })
  const layout = layOut(background, room)
  const { draggedId, handlers } = useItemGestures({
    items,
    onChanged: put,
    onLongPress: showActions,
  })

  /** In its own place, or on top if it is new. */
  function put(item: DraggableData) {
    setItems(items => {
      const place = items.findIndex(({ id }) => id === item.id)
      return place < 0 ? [...items, item] : items.map((old, at) => (at === place ? item : old))
    })
  }

  async function edit(item: DraggableData<DraggableText>) {
    const edited = await showItemEditor(item)
    if (edited) put(edited)
  }

  async function addImage() {
    const [file] = await pickMedia({ typeLimits: ['image'] })
    const picture = file && (await editImage(file))
    if (picture) put(newItem({ kind: 'media', picture, width: layout.width / 2 }))
  }

  async function showActions(item: DraggableData) {
    const others = items.filter(({ id }) => id !== item.id)
    const remove = { name: '删除', run: () => setItems(others) }
    const actions = [
      isText(item) && { name: '编辑', run: () => edit(item) },
      item.id !== items.at(-1)?.id && { name: '移至顶层', run: () => setItems([...others, item]) },
      item.id !== items[0]?.id && { name: '移至底层', run: () => setItems([item, ...others]) },
      remove,
    ].filter(action => action !== false)
    const chosen = await showBottomChoices(actions, action => (
      <span className={action === remove ? 'text-danger' : ''}>{action.name}</span>
    ))
    chosen?.run()
  }

  /** For a tool that brings back items of the user's card, each only once. */
  function cardTool(...kinds: DraggableRaw['kind'][]) {
    const missing = kinds.filter(kind => !has(items, kind))
    const add = () =>
      setItems([
        ...items,
        ...cardItems(sender, layout).filter(({ raw }) => missing.includes(raw.kind)),
      ])
    return { isIdle: !missing.length, onPressed: add }
  }

  return (
    <div className="absolute inset-0 flex flex-col">
      <div
        ref={stage}
        className="min-h-0 flex-1 touch-none select-none overflow-clip"
        {...handlers}
      >
        <div className="flex items-center justify-center" style={room}>
          <div
            ref={ref}
            className="light relative overflow-clip"
            style={{ width: layout.width, height: layout.height }}
          >
            <img
              src={background.source}
              alt="海报背景"
              className="pointer-events-none size-full object-cover"
              style={{ maxWidth: background.width, maxHeight: background.height }}
            />
            {items.map(item => (
              <DraggableItem
                key={item.id}
                item={item}
                isDragged={item.id === draggedId}
                onShowActions={() => showActions(item)}
              />
            ))}
          </div>
        </div>
      </div>
      <div className="flex h-15.5 shrink-0 items-center justify-evenly">
        {draggedId ? (
          '长按元素更多操作'
        ) : (
          <>
            <Tool name="网站二维码" {...cardTool('userQrcode')}>
              <QrCode />
            </Tool>
            <Tool name="姓名/电话" {...cardTool('userInfo', 'storeName')}>
              <IdentificationCard />
            </Tool>
            <Tool name="图片/二维码" onPressed={addImage}>
              <Picture />
            </Tool>
            <Tool name="添加文字" onPressed={() => edit(newText(layout))}>
              <TextIcon />
            </Tool>
          </>
        )}
      </div>
    </div>
  )
}

/** The size of the stage. The keyboard takes nothing off it: the items would slip off the poster. */
function useRoom(onLaidOut: (room: Size) => void) {
  const stage = useRef<HTMLDivElement>(null)
  const [room, setRoom] = useState<Size>({ width: 0, height: 0 })
  const measure = useEffectEvent(({ clientWidth: width, clientHeight: height }: Element) => {
    if (!width || (width === room.width && height <= room.height)) return
    setRoom({ width, height })
    onLaidOut({ width, height })
  })
  useLayoutEffect(() => {
    const element = stage.current
    if (!element) return
    const observer = new ResizeObserver(() => measure(element))
    observer.observe(element)
    return () => observer.disconnect()
  }, [])
  return [stage, room] as const
}
