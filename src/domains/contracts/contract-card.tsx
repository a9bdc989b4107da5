import { push } from '#/common/navigation/navigator'
import CaretRight from '~icons/ph/caret-right'

interface ContractCardProps {
  /** The contract that a tap opens. */
  unicode?: string
  title: string
  /** Texts by their labels. */
  lines: Readonly<Record<string, string | undefined>>
}

/** Somebody in a list who is of interest for a contract. */
export function ContractCard({ unicode, title, lines }: ContractCardProps) {
  const Card = unicode ? 'button' : 'div'
  return (
    <Card
      type={unicode ? 'button' : undefined}
      className={`flex w-full items-center gap-2 rounded-xl bg-card p-3 text-left ${unicode ? 'active:bg-hint/10' : ''}`}
      onClick={unicode ? () => push('/contracts/details', { unicode }) : undefined}
    >
      <span className="min-w-0 flex-1">
        <span className="block border-line border-b pb-2 font-medium text-lg">{title}</span>
        <span className="mt-2 grid grid-cols-[auto_1fr] gap-y-1">
          {Object.entries(lines).map(([label, text]) => (
            <span key={label} className="col-span-2 grid grid-cols-subgrid">
              <span className="text-hint">{label}：</span>
              <span>{text || '--'}</span>
            </span>
          ))}
        </span>
      </span>
      {unicode && <CaretRight className="size-4.5 shrink-0 text-hint" />}
    </Card>
  )
}
