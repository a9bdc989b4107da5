import { copyText } from '#/common/sharing/copy-text'

/** Stands behind the number of an order, and copies it. */
export function CopyLink({ text }: { text?: string }) {
  return (
    <span className="whitespace-nowrap">
      <span className="mx-2.5 text-line">|</span>
      <button
        type="button"
        className="relative text-accent after:absolute after:-inset-3 active:opacity-60"
        onClick={() => copyText(text, '已复制')}
      >
        复制
      </button>
    </span>
  )
}
