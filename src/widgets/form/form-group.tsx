import type { ReactNode } from 'react'
import { Card } from '#/widgets/frame/card'

interface FormGroupProps {
  title?: ReactNode
  /** Explains the rows, below them. */
  note?: ReactNode
  children: ReactNode
}

/** Rows of a form that belong together. */
export function FormGroup({ title, note, children }: FormGroupProps) {
  return (
    <div>
      {title && <h2 className="px-3 pt-1 pb-2 text-hint">{title}</h2>}
      <Card isFlush className="group/rows divide-y divide-line">
        {children}
      </Card>
      {note && (
        <p className="whitespace-pre-line px-3 pt-2 pb-1 text-hint text-xs leading-relaxed">
          {note}
        </p>
      )}
    </div>
  )
}
