/** Says what a screen is about, in a tinted strip above its content. */
export function NoticeStrip({ children }: { children: string }) {
  return (
    <div className="shrink-0 bg-card">
      <p className="bg-warning/8 px-3 py-2 text-warning text-xs leading-relaxed">{children}</p>
    </div>
  )
}
