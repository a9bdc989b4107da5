import { today } from '#/base/dates/dates'
import type { ValueController } from '#/base/state/value-controller'
import { showToast } from '#/common/navigation/toast'
import {
  birthplaceOfIdCardNo,
  findBirthplace,
  readIdCardNo,
  recognizeIdCard,
} from '#/domains/people/id-card'
import type { RouteResult } from '#/models/route-result'
import { showTextDialog } from '#/widgets/overlays/text-dialog'
import { showDatePicker } from '#/widgets/pickers/datetime/date-picker'
import { showDistrictsPicker } from '#/widgets/pickers/districts-picker'
import type { CustomerRows } from './customer-values'

export async function typeName({ idcardName }: CustomerRows) {
  const name = await showTextDialog({ title: '请输入客户姓名', text: idcardName.value })
  if (name !== undefined) idcardName.value = name
}

/** Birthday and birthplace follow from the number, as far as it tells them. */
export async function typeNumber(rows: CustomerRows) {
  const typed = await showTextDialog({ title: '请输入客户身份证号', text: rows.idcardNo.value })
  const number = typed?.trim()
  if (!number) return
  rows.idcardNo.value = number
  const { birthday, isComplete } = readIdCardNo(number)
  if (birthday) rows.birthday.value = birthday
  if (!isComplete) return
  try {
    rows.birthplace.value = await birthplaceOfIdCardNo(number)
  } catch {
    showToast('身份证号识别籍贯失败，请手动选择!')
  }
}

export async function pickBirthday({ birthday }: CustomerRows) {
  take(birthday, await showDatePicker({ date: birthday.value, maxDate: today() }))
}

export async function pickBirthplace({ birthplace }: CustomerRows) {
  take(birthplace, await showDistrictsPicker({ value: birthplace.value }))
}

/** Fills all four fields from the uploaded photo. */
export async function recognize(rows: CustomerRows, remotePath: string) {
  try {
    const card = await recognizeIdCard(remotePath)
    rows.idcardNo.value = card.number
    rows.idcardName.value = card.name
    rows.birthday.value = card.birthday
    rows.birthplace.value = await findBirthplace(card.area)
  } catch {
    // Nobody asked for it: the fields are then filled by hand.
  }
}

function take<T>(row: ValueController<T>, result: RouteResult<T> | undefined) {
  if (result?.action === 'confirm') row.value = result.data
  else if (result?.action === 'clear') row.clear()
}
