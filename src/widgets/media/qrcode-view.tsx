import { create } from 'qrcode'

/** A QR code that is sharp at any size. It has no margin of its own: leave it some white. */
export function QrcodeView({ text, className }: { text: string; className: string }) {
  const { size, data } = create(text, { errorCorrectionLevel: 'L' }).modules
  const squares = Array.from(data, (isDark, place) =>
    isDark ? `M${place % size} ${Math.floor(place / size)}h1v1h-1z` : '',
  )
  return (
    <svg role="img" aria-label="二维码" viewBox={`0 0 ${size} ${size}`} className={className}>
      <path d={`M0 0h${size}v${size}H0z`} fill="#fff" />
      <path d={squares.join('')} fill="#111" />
    </svg>
  )
}
