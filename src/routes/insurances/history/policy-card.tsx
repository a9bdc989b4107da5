import { human } from '#/base/dates/relative-dates'
import { useClock } from '#/common/clock/use-clock'
import { holderText } from '#/domains/purchases/card-holder'
import { TimeText } from '#/widgets/controls/time-text'
import { Card } from '#/widgets/frame/card'
import { ValueRow } from '#/widgets/frame/value-row'
import { applySubstitute } from './apply-substitute'
import {
  canSubstitute,
  coverText,
  hasLeft,
  type Insured,
  isPayExpired,
  type Policy,
  productTitle,
  substitution,
} from './policy'
import { payAgain, showDocument } from './policy-actions'

interface PolicyCardProps {
  policy: Policy
  onChanged: (policy: Policy) => void
}

export function PolicyCard({ policy, onChanged }: PolicyCardProps) {
  const policyNo = policy.paid ? policy.policyNo || '出单中' : '未支付'
  const orderNo = policy.orderNo || '出单中'
  return (
    <Card isFlush>
      <div className="p-3 pb-2">
        <div className="flex items-baseline gap-2 text-accent">
          <span className="min-w-0 flex-1 whitespace-pre-wrap">
            {'保  单  号：'}
            <span className="inline-block">{policyNo}</span>
          </span>
          <span className="shrink-0 font-medium text-base">
            {policy.amount?.toFixed(2) ?? '--'}元
          </span>
        </div>
        {orderNo !== policyNo && (
          <div className="whitespace-pre-wrap py-0.5 text-hint">{`投  保  号：${orderNo}`}</div>
        )}
        <div className="flex flex-wrap items-baseline gap-x-3">
          <ValueRow label="购买时间：" placeholder="--">
            {policy.createTime && (
              <TimeText time={policy.createTime} format={time => human(time, 'MM-dd')} />
            )}
          </ValueRow>
          <span className="flex grow flex-wrap justify-between gap-x-2 py-0.5">
            <span className="font-medium">{productTitle(policy)}</span>
            <span className="text-hint">{policy.companyName}</span>
          </span>
        </div>
        <ValueRow label="保险期限：">
          <span className="text-base leading-5">{coverText(policy)}</span>
        </ValueRow>
        <div className="mt-2 border-line border-t pt-2">
          <ValueRow label="家政人员：">
            {policy.aunties.map(auntie => (
              <InsuredLine key={auntie.id} auntie={auntie} />
            ))}
          </ValueRow>
        </div>
      </div>
      <div className="flex divide-x divide-line border-line border-t">
        <Actions policy={policy} onChanged={onChanged} />
      </div>
    </Card>
  )
}

function InsuredLine({ auntie }: { auntie: Insured }) {
  const text = holderText(auntie)
  if (hasLeft(auntie)) return <s className="block text-hint">{text}</s>
  const isLeaving = auntie.substituteStatus === substitution.leaving
  return (
    <span className={`flex justify-between gap-2 ${isLeaving ? 'text-hint' : ''}`}>
      {text}
      {isLeaving && <span className="shrink-0">换人下保中</span>}
      {auntie.substituteStatus === substitution.joining && (
        <span className="shrink-0 text-accent">换人上保中</span>
      )}
    </span>
  )
}

function Actions({ policy, onChanged }: PolicyCardProps) {
  const isTooLate = useClock(() => isPayExpired(policy))
  const mayChange = useClock(() => canSubstitute(policy))
  if (isTooLate) return <Action label="支付已过期" />
  if (!policy.paid) return <Action label="继续支付" onPressed={() => payAgain(policy)} />

  async function substitute() {
    const changed = await applySubstitute(policy)
    if (changed) onChanged(changed)
  }

  const document = (kind: '电子保单' | '电子发票', address: string | undefined) => (
    <Action
      label={kind}
      onPressed={address ? () => showDocument(policy, kind, address) : undefined}
    />
  )
  return (
    <>
      {mayChange && <Action label="换人" onPressed={substitute} />}
      {document('电子保单', policy.policyUrl)}
      {document('电子发票', policy.invoiceUrl)}
    </>
  )
}

function Action({ label, onPressed }: { label: string; onPressed?: () => void }) {
  return (
    <button
      type="button"
      className="min-h-11 flex-1 text-accent enabled:active:bg-hint/10 disabled:text-hint/60"
      disabled={!onPressed}
      onClick={onPressed}
    >
      {label}
    </button>
  )
}
