import { format } from '#/base/dates/dates'
import { useNotifier } from '#/base/state/use-notifier'
import { askForOutcome } from '#/common/loading/ask-for-outcome'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { weChatUtils } from '#/common/sharing/wechat-utils'
import type { Econtract, EcontractUser } from '#/models/api/contract/details-content'
import { AddText } from '#/widgets/controls/add-text'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { Card } from '#/widgets/frame/card'
import CaretRight from '~icons/ph/caret-right'
import SealCheck from '~icons/ph/seal-check-fill'
import { addEcontract } from './add-econtract'
import type { Contract } from './load-contract'

const signText = '签署远程电子合同'

/** The electronic copies of a contract, for companies that have them. They are signed in WeChat. */
export function Econtracts({ contract: { unicode, name, econtracts } }: { contract: Contract }) {
  const isOffered = useNotifier(profileNotifier, ({ company }) => company?.hasEcontracts)
  if (!isOffered) return null
  const add = () => addEcontract(unicode)

  return (
    <Card className="flex flex-col gap-2">
      <div className="flex flex-wrap items-center justify-between gap-2">
        <h2 className="font-medium text-base">
          {signText}({econtracts.length})
        </h2>
        {econtracts.length > 0 && (
          <PrimaryButton size="compact" buttonType="outline" onPressed={add}>
            <AddText>{signText}</AddText>
          </PrimaryButton>
        )}
      </div>
      {econtracts.map(econtract => (
        <EcontractCard key={econtract.unicode} name={name} econtract={econtract} />
      ))}
      {!econtracts.length && (
        <div className="flex flex-col items-center gap-1 py-2">
          <p>还没有签约的电子合同</p>
          <p className="text-hint text-xs">可点击下方签约远程电子合同按钮</p>
          <PrimaryButton className="mt-2" onPressed={add}>
            <AddText>{signText}</AddText>
          </PrimaryButton>
        </div>
      )}
    </Card>
  )
}

function EcontractCard({ name, econtract }: { name: string; econtract: Econtract }) {
  const { unicode, users, creatorName, createTime } = econtract

  async function show() {
    await weChatUtils.launchEcontractDetails(unicode)
    // Who signs there would go on standing here as one who has not.
    askForOutcome('contracts')
  }

  return (
    <button
      type="button"
      className="flex flex-col divide-y divide-line rounded-lg border border-line px-3 text-left *:w-full *:py-2 active:bg-hint/10"
      onClick={show}
    >
      <span className="flex items-center gap-1.5 font-medium text-base">
        <SealCheck className="size-5 shrink-0 text-accent" />
        {name}
      </span>
      <span className="flex flex-col gap-1">
        {users.map((user, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: signers have nothing but their place
          <Signer key={place} user={user} />
        ))}
      </span>
      <span className="flex items-center text-hint text-xs">
        <span className="flex-1">
          {creatorName} {format(createTime)}
        </span>
        查看
        <CaretRight className="size-3.5" />
      </span>
    </button>
  )
}

function Signer({ user: { userParty, userTitle, name, signTime } }: { user: EcontractUser }) {
  return (
    <span>
      {userParty}：{name}
      {name ? (
        <span className={`whitespace-nowrap ${signTime ? 'text-success' : 'text-danger'}`}>
          {signTime ? '(已签约)' : '(未签约)'}
        </span>
      ) : (
        <span className="text-hint">未设置{userTitle}</span>
      )}
    </span>
  )
}
