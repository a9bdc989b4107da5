import type { ReactNode } from 'react'
import { push } from '#/common/navigation/navigator'
import { Card } from '#/widgets/frame/card'
import { ValueRow } from '#/widgets/frame/value-row'
import { RowArrow } from '#/widgets/icons/row-arrow'

interface ContractCardProps {
  /** The contract that a tap opens. */
  unicode?: string
  title: string
  /** By their labels. */
  lines: Readonly<Record<string, ReactNode>>
}

/** Somebody in a list who is of interest for a contract. */
export function ContractCard({ unicode, title, lines }: ContractCardProps) {
  return (
    <Card
      className="flex items-center gap-2"
      onPressed={unicode ? () => push('/contracts/details', { unicode }) : undefined}
    >
      <span className="min-w-0 flex-1">
        <span className="block border-line border-b pb-2 font-medium text-lg">{title}</span>
        <span className="mt-2 block">
          {Object.entries(lines).map(([label, text]) => (
            <ValueRow key={label} label={`${label}：`} placeholder="--">
              {text}
            </ValueRow>
          ))}
        </span>
      </span>
      {unicode && <RowArrow />}
    </Card>
  )
}
