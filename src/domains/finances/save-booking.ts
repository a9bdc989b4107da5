import { changes } from '#/api/client/changes'
import { financeApi } from '#/api/finance-api'
import { financeUtils } from '#/common/reference/finance-utils'
import { showReceiptedConfirmDialog } from '#/domains/payments/receipted-confirm-dialog'
import type { PayRequestContent } from '#/models/api/finance/pay-content'
import { PayType, TargetType } from '#/models/money/subject'
import { choiceNamed } from '#/models/values/choice'
import type { Form } from '#/widgets/form/use-form'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { type BookingValues, offeredSubjects } from './use-booking-choices'

export type Party = Pick<
  PayRequestContent,
  'customerUnicode' | 'auntieUnicode' | 'mobile' | 'contractUnicode' | 'contractAuntieId'
>

interface BookingOptions {
  party: Party
  /** Of the dialog that asks whether the money has come in. */
  receiptTexts: { contentText: string; cancelText: string }
}

export const payWord = (payType = PayType.receipt) => payType.name

/** How a form that books money is checked and saved, for `useSave`. */
export function bookingSave(form: Form<BookingValues>, { party, receiptTexts }: BookingOptions) {
  const word = payWord(form.values.payType)

  async function confirmReceipt() {
    const { payType, targetType, subject, account } = form.read()
    if (payType !== PayType.receipt) return true
    const hasCome = await showReceiptedConfirmDialog({
      ...receiptTexts,
      titleText:
        targetType === TargetType.other
          ? '收取杂项费用'
          : `向${targetType?.name}收取${subject?.name ?? ''}`,
      qrcodeImageUrl: account?.qrcodeImageUrl,
    })
    // Choices that were loaded meanwhile may have put another in the place of the one that was paid to.
    if (hasCome) form.rows.account.value = account
    return hasCome
  }

  function request(): PayRequestContent {
    const { payType, targetType, subject, amount, account, remark } = form.read()
    return {
      subjectCode: subject?.code,
      accountCode: account?.code,
      amount,
      payType,
      targetType,
      ...party,
      remark,
    }
  }

  return {
    checks: {
      amount: (amount = 0) => amount <= 0 && `请输入大于零的${word}金额`,
      account: `请选择${word}账户`,
      subject: `请选择${word}类型`,
    },
    beforeSave: async () =>
      (await storeTypedSubject(form)) && financeApi.pay.maySend(request(), confirmReceipt),
    save: () => financeApi.pay(request()),
    savedText: `${word}成功`,
  }
}

/** Gets a code for a subject that was only typed in. False when that failed. */
async function storeTypedSubject({ rows, read }: Form<BookingValues>) {
  const { subject } = read()
  if (subject?.code) return true
  const stored = await runWithOverlay('正在保存...', subjectNamed(subject?.name, read()))
  if (stored) rows.subject.value = { ...subject, code: stored.code }
  return !!stored
}

async function subjectNamed(name = '', values: Partial<BookingValues>) {
  // A colleague may have made it since the list was loaded.
  changes.announce('subjects')
  const known = choiceNamed(offeredSubjects(await financeUtils.subjects(), values), name)
  const { payType, targetType } = values
  return known ?? financeApi.newSubject({ name, payType, targetType })
}
