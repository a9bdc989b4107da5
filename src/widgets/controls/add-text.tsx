import Plus from '~icons/ph/plus-bold'

/** What a button or a label says that adds something. */
export function AddText({ children = '添加' }: { children?: string }) {
  return (
    <span className="inline-flex items-center gap-1">
      <Plus className="size-3.5 shrink-0" />
      {children}
    </span>
  )
}
