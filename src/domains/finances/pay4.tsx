import { pushPopup } from '#/common/navigation/navigator'
import { showToast } from '#/common/navigation/toast'
import { type PayType, TargetType } from '#/models/money/subject'
import { FormPopup } from '#/widgets/form/form-popup'
import { useForm } from '#/widgets/form/use-form'
import { LoadView } from '#/widgets/frame/load-view'
import { showBottomChoices } from '#/widgets/pickers/bottom-choices'
import { AccountAndRemarkTiles, SubjectAndAmountTiles } from './booking-tiles'
import { bookingSave } from './save-booking'
import { type BookingValues, useBookingChoices } from './use-booking-choices'

interface Pay4Customer {
  unicode?: string
  name?: string
  /** The contract that the money belongs to, if any. */
  contractUnicode?: string
}

interface Pay4Auntie extends Pay4Customer {
  contractAuntieId?: number
}

/**
 * Books a receipt from one of these customers, or a payment, above the screen. Whatever shows money
 * follows by itself, with `on: ['finances']`.
 */
export const pay4Customer = (payType: PayType, customers: readonly Pay4Customer[]) =>
  pay4(payType, TargetType.customer, customers)

/** The same for one of these aunties. */
export const pay4Auntie = (payType: PayType, aunties: readonly Pay4Auntie[]) =>
  pay4(payType, TargetType.auntie, aunties)

async function pay4(payType: PayType, targetType: TargetType, targets: readonly Pay4Auntie[]) {
  if (!targets.length) showToast(`请选择${targetType.name}`)
  const target = targets.length > 1 ? await showBottomChoices(targets) : targets[0]
  if (target) {
    await pushPopup(<Pay4Popup payType={payType} targetType={targetType} target={target} />)
  }
}

interface Pay4PopupProps {
  payType: PayType
  targetType: TargetType
  target: Pay4Auntie
}

function Pay4Popup({ payType, targetType, target }: Pay4PopupProps) {
  const form = useForm<BookingValues>({ payType, targetType, amount: 1 })
  const choices = useBookingChoices(form)
  const { unicode, name = '', contractUnicode, contractAuntieId } = target
  const party =
    targetType === TargetType.auntie
      ? { auntieUnicode: unicode, contractUnicode, contractAuntieId }
      : { customerUnicode: unicode, contractUnicode }
  const receiptTexts = { contentText: '请确认钱已收到管理员收款码账户', cancelText: '暂不收款' }

  return (
    <FormPopup
      form={form}
      title={`向${targetType.name}【${name}】${payType.name}`}
      buttonText={payType.name}
      extent={400}
      pending={!choices.data && <LoadView loaded={choices} />}
      {...bookingSave(form, { party, receiptTexts })}
    >
      {choices.data && (
        <>
          <SubjectAndAmountTiles form={form} choices={choices.data} />
          <AccountAndRemarkTiles form={form} choices={choices.data} />
        </>
      )}
    </FormPopup>
  )
}
