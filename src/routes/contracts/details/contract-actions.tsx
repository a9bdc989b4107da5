import { rangeText } from '#/base/dates/date-range'
import { withAside } from '#/base/texts'
import { push, pushPage } from '#/common/navigation/navigator'
import { inviteEvaluation } from '#/domains/evaluations/invite-evaluation'
import { pay4Auntie, pay4Customer } from '#/domains/finances/pay4'
import { PayType } from '#/models/money/subject'
import { ChangeAuntieRoute } from '#/routes/contracts/editor/change-auntie-route'
import { IconAction, IconBar } from '#/widgets/controls/icon-bar'
import { showPopupMenu } from '#/widgets/overlays/popup-menu'
import { showBottomChoices } from '#/widgets/pickers/bottom-choices'
import ArrowsLeftRight from '~icons/ph/arrows-left-right'
import HandCoins from '~icons/ph/hand-coins'
import List from '~icons/ph/list'
import Money from '~icons/ph/money'
import Sliders from '~icons/ph/sliders-horizontal'
import StarHalf from '~icons/ph/star-half-fill'
import Warning from '~icons/ph/warning-circle'
import { changeStatus } from './change-status'
import type { Contract, ContractAuntie } from './load-contract'

interface ContractActionsProps {
  contract: Contract
  /** Takes over what the service has saved, without asking it again. */
  onChanged: (changed: Partial<Contract>) => void
}

/** Of one who came back, only the dates say which of her times on the contract is meant. */
const toldApart = (aunties: readonly ContractAuntie[]) =>
  aunties.map(auntie => {
    const { name, beginTime: start, endTime: end } = auntie
    const isAlone = aunties.every(other => other === auntie || other.name !== name)
    return isAlone ? auntie : { ...auntie, name: withAside(name, rangeText({ start, end })) }
  })

/** All that can happen to a contract after its signing. */
export function ContractActions({ contract, onChanged }: ContractActionsProps) {
  const { unicode: contractUnicode } = contract
  const aunties = toldApart(contract.aunties)
  const customer = { unicode: contract.customerUnicode ?? '', name: contract.customerName }

  const bookCustomer = (payType: PayType) => () =>
    pay4Customer(payType, [{ ...customer, contractUnicode }])
  const bookAuntie = (payType: PayType) => () =>
    pay4Auntie(
      payType,
      aunties.map(({ unicode, name, id }) => ({
        unicode,
        name,
        contractUnicode,
        contractAuntieId: id,
      })),
    )

  const pickAuntie = async () => (aunties.length === 1 ? aunties[0] : showBottomChoices(aunties))

  async function complain() {
    const { unicode, name, id: contractAuntieId } = (await pickAuntie()) ?? {}
    if (!unicode) return
    const auntie = { unicode, name }
    await push('/customers/complaints/new', { contractUnicode, contractAuntieId, auntie, customer })
  }

  async function evaluate() {
    if (!aunties.length) return
    const { unicode, name = '' } = (await pickAuntie()) ?? {}
    if (unicode) await inviteEvaluation({ unicode, name: `${[...name][0] ?? ''}阿姨` })
  }

  const showMore = (button: Element) =>
    showPopupMenu(button, [
      { label: '邀请客户评价', icon: StarHalf, onPressed: evaluate },
      { label: '添加投诉', icon: Warning, isDanger: true, onPressed: complain },
      { label: '向阿姨收钱', icon: HandCoins, onPressed: bookAuntie(PayType.receipt) },
      {
        label: '向客户支出',
        icon: Money,
        isDanger: true,
        onPressed: bookCustomer(PayType.payment),
      },
    ])

  return (
    <IconBar>
      <IconAction
        label="更改合同状态"
        icon={Sliders}
        onPressed={() => changeStatus(contract, onChanged)}
      />
      <IconAction
        label="换人"
        icon={ArrowsLeftRight}
        onPressed={() =>
          pushPage(<ChangeAuntieRoute unicode={contractUnicode} serving={aunties[0]} />)
        }
      />
      <IconAction
        label="向客户收钱"
        icon={HandCoins}
        className="text-success"
        onPressed={bookCustomer(PayType.receipt)}
      />
      <IconAction
        label="向阿姨支出"
        icon={Money}
        className="text-danger"
        onPressed={bookAuntie(PayType.payment)}
      />
      <IconAction label="更多" icon={List} onPressed={showMore} />
    </IconBar>
  )
}
