import { today } from '#/base/dates/dates'
import type { ValueController } from '#/base/state/value-controller'
import { plainNumber } from '#/base/texts'
import { showToast } from '#/common/navigation/toast'
import { fillFromPhoto, lookUpBirthplace, readIdCardNo } from '#/domains/people/id-card'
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
  const number = plainNumber(typed ?? '')
  if (!number) return
  rows.idcardNo.value = number
  const { birthday, isComplete } = readIdCardNo(number)
  if (birthday) rows.birthday.value = birthday
  if (!isComplete) return
  await lookUpBirthplace(rows, number).catch(() => showToast('身份证号识别籍贯失败，请手动选择!'))
}

export async function pickBirthday({ birthday }: CustomerRows) {
  take(birthday, await showDatePicker({ date: birthday.value, maxDate: today() }))
}

export async function pickBirthplace({ birthplace }: CustomerRows) {
  take(birthplace, await showDistrictsPicker({ value: birthplace.value }))
}

/** Fills all four fields from the uploaded photo. Where that fails they are filled by hand. */
export const recognize = (rows: CustomerRows, remotePath: string) =>
  fillFromPhoto(rows, remotePath, ({ number, name, birthday }) => {
    rows.idcardNo.value = number
    rows.idcardName.value = name
    rows.birthday.value = birthday
  })

function take<T>(row: ValueController<T>, result: RouteResult<T> | undefined) {
  if (result?.action === 'confirm') row.value = result.data
  else if (result?.action === 'clear') row.clear()
}
