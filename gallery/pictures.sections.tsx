/*
 * Shows pictures from the file service in a long scrolling list and in several sizes, and a
 * painted QR code that can be saved. The list creates elements only for the rows near the visible
 * part. The QR code is painted once after mounting, and its section stays empty until the picture
 * is there.
 */
import { useVirtualizer } from '@tanstack/react-virtual'
import { useEffect, useRef, useState } from 'react'
import { showToast } from '#/common/navigation/toast'
import { paintQrcode } from '#/common/pictures/qrcode-painter'
import { saveImage } from '#/common/pictures/save-image'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { NetworkPicture } from '#/widgets/media/network-picture'

/**
 * Makes an absolute address on the origin of the page, whatever path the gallery has.
 */
const file = (path: string) => new URL(`/files/${path}`, location.href).href

export const sections = {
  人像列表: function Faces() {
    const scroller = useRef<HTMLDivElement>(null)
    const rows = useVirtualizer({
      count: 200,
      // The rows are not measured, so this height places them all: row index 100 starts at 8,400
      // px and the whole list is 16,800 px high. Change it together with the picture size or the
      // padding, or rows overlap or drift apart.
      estimateSize: () => 84,
      getScrollElement: () => scroller.current,
      overscan: 10,
    })
    return (
      <div ref={scroller} className="h-full overflow-y-auto">
        <div className="relative bg-card" style={{ height: rows.getTotalSize() }}>
          {rows.getVirtualItems().map(({ key, index, start }) => (
            <div
              key={key}
              className="absolute inset-x-0 flex items-center gap-3 border-line border-b p-2.5"
              style={{ top: start }}
            >
              <NetworkPicture
                address={file(`female/Y${10001 + index}.png`)}
                className="size-16 rounded-lg"
              />
              阿姨 {index + 1}
            </div>
          ))}
        </div>
      </div>
    )
  },
  // Three addresses in three sizes make nine pictures. The key joins both parts, so the missing
  // address still gives three distinct keys.
  图片状态: () => (
    <div className="flex flex-wrap items-end gap-3 p-4">
      {[file('female/Y10001.png'), file('none.svg'), undefined].map(address =>
        ['size-10 rounded-full', 'size-16 rounded-lg', 'h-30 w-40'].map(className => (
          <NetworkPicture
            key={`${address} ${className}`}
            address={address}
            className={className}
            fit="contain"
          />
        )),
      )}
    </div>
  ),
  二维码: function Qrcode() {
    const [picture, setPicture] = useState<Blob>()
    useEffect(() => {
      void paintQrcode(
        'https://example.com/webapp/#/auntie?code=Y10001&store=渝中总店',
        file('logos/house.svg'),
      ).then(setPicture)
    }, [])
    return (
      picture && (
        <div className="grid gap-4 p-4">
          <img src={URL.createObjectURL(picture)} alt="" />
          <PrimaryButton onPressed={async () => showToast(String(await saveImage(picture)))}>
            保存图片
          </PrimaryButton>
        </div>
      )
    )
  },
}
