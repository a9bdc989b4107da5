import type { ReactNode } from 'react'
import { Card } from '#/widgets/frame/card'

/** Says at the top of a screen which job it is about, in `ValueRow`s. */
export function JobHeader({ children }: { children: ReactNode }) {
  return (
    <div className="shrink-0 bg-[linear-gradient(var(--accent)_80px,transparent_80px)] px-3 pt-4 pb-1">
      <Card title="项目信息" className="shadow-md">
        <div className="flex flex-col gap-0.5 border-line border-t pt-2">{children}</div>
      </Card>
    </div>
  )
}
