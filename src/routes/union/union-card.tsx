import { format } from '#/base/dates/dates'
import { isWhiteSpaceOrNull } from '#/base/texts'
import { rights } from '#/common/session/rights'
import { storedAddress } from '#/common/uploads/stored-address'
import { featureIcons } from '#/domains/shell/feature-icons'
import type { Union } from '#/models/api/union/union-content'
import type { PrimaryButton } from '#/widgets/controls/buttons'
import { Card, CardTap } from '#/widgets/frame/card'
import { NetworkPicture } from '#/widgets/media/network-picture'
import Clock from '~icons/ph/clock'

interface UnionCardProps {
  union: Union
  time?: Date
  /** Offered only to those who speak for the company. */
  action: { Button: typeof PrimaryButton; text: string; onPressed: () => void }
  onPressed?: () => void
}

export function UnionCard({ union, time, action, onPressed }: UnionCardProps) {
  const { name = '--', logo, description } = union
  return (
    <Card className="relative flex flex-col gap-2">
      {onPressed && <CardTap label={name} onPressed={onPressed} />}
      <div className="pointer-events-none flex items-center gap-3">
        <NetworkPicture
          address={storedAddress(logo)}
          className="size-12.5 self-start rounded-full"
          fallback={<featureIcons.unions className="size-7.5" />}
        />
        <div className="min-w-0 flex-1">
          <h2 className="font-medium text-base">{name}</h2>
          {!isWhiteSpaceOrNull(description) && (
            <p className="mt-1 whitespace-pre-line">{description}</p>
          )}
        </div>
      </div>
      <div className="flex items-center justify-between gap-2">
        <span className="flex items-center gap-1 text-hint">
          <Clock className="size-4 shrink-0" />
          {format(time) ?? '--'}
        </span>
        {rights.manageUnions() && (
          <action.Button size="small" buttonType="outline" onPressed={action.onPressed}>
            {action.text}
            <span className="sr-only">{name}</span>
          </action.Button>
        )}
      </div>
    </Card>
  )
}
