import type { ReactNode } from 'react'
import { Card } from '#/widgets/frame/card'
import { AccentBand } from './accent-band'

/** Says at the top of a screen which job it is about, in `ValueRow`s. */
export function JobHeader({ children }: { children: ReactNode }) {
  return (
    <AccentBand>
      <div className="px-3 pt-4 pb-1">
        <Card title="项目信息" className="shadow-md">
          <div className="flex flex-col gap-0.5 border-line border-t pt-2">{children}</div>
        </Card>
      </div>
    </AccentBand>
  )
}
