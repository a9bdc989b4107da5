import type { ReactNode } from 'react'
import { pushPage } from '#/common/navigation/navigator'
import { CheckIcon } from '#/widgets/icons/check-icon'
import { WebPageRoute } from '#/widgets/web/web-page-route'

interface AgreementLineProps {
  isAgreed: boolean
  onChanged: (isAgreed: boolean) => void
  /** Buttons in it take their own taps. */
  children: ReactNode
}

/** What has to be ticked, above a `BottomButton`. */
export function AgreementLine({ isAgreed, onChanged, children }: AgreementLineProps) {
  return (
    <label className="-mb-2 relative flex min-h-11 shrink-0 items-center gap-1 border-line border-t bg-card px-3 py-1.5">
      <CheckIcon isChecked={isAgreed} />
      <input
        type="checkbox"
        className="absolute left-3 size-6 appearance-none rounded-full"
        checked={isAgreed}
        onChange={event => onChanged(event.target.checked)}
      />
      <span>{children}</span>
    </label>
  )
}

export function DocumentLink({ title, address }: { title: string; address?: string }) {
  return (
    <button
      type="button"
      className="-my-2 py-2 text-accent active:opacity-60"
      onClick={() => address && pushPage(<WebPageRoute pageTitle={title} pageUrl={address} />)}
    >
      《{title}》
    </button>
  )
}
