import { TargetType } from '#/models/money/subject'
import { choiceNamed } from '#/models/values/choice'
import { CheckedLabel } from '#/widgets/controls/checked-label'
import { ChoiceSingleLabelTile } from '#/widgets/form/choices/choice-single-label-tile'
import { ChoiceSingleTile } from '#/widgets/form/choices/choice-single-tile'
import { DoubleInputTile, StringInputTile } from '#/widgets/form/inputs/input-tile'
import type { Form } from '#/widgets/form/use-form'
import { showNameDialog } from '#/widgets/overlays/text-dialog'
import Plus from '~icons/ph/plus'
import { payWord } from './save-booking'
import { type BookingChoices, type BookingValues, offeredSubjects } from './use-booking-choices'

interface BookingTilesProps {
  form: Form<BookingValues>
  choices: BookingChoices
}

/** What for, and how much. */
export function SubjectAndAmountTiles({
  form: { rows, values },
  choices,
  crossAxisCount,
}: BookingTilesProps & { crossAxisCount?: number }) {
  const { payType, targetType } = values
  const word = payWord(payType)

  async function addSubject() {
    const name = await showNameDialog({ title: '添加自定义类型', hintText: '请输入自定义类型名称' })
    if (!name) return
    const known = choiceNamed(offeredSubjects(choices.subjects, values), name)
    rows.subject.value = known ?? { name, payType, targetType }
  }

  return (
    <>
      <ChoiceSingleLabelTile
        // Labels that were typed in belong to one direction and one kind of party.
        key={`${payType?.code} ${targetType?.code}`}
        label={`${word}类型`}
        choices={offeredSubjects(choices.subjects, values)}
        crossAxisCount={crossAxisCount}
        controller={rows.subject}
        extraActions={
          targetType !== TargetType.other && (
            <CheckedLabel onPressed={addSubject}>
              <Plus className="mr-0.5 size-3.5 shrink-0" />
              添加
            </CheckedLabel>
          )
        }
      />
      <DoubleInputTile
        label={`${word}金额`}
        hintText={`请输入大于零的${word}金额`}
        controller={rows.amount}
      />
    </>
  )
}

/** Through which account, and what else is to be said. */
export function AccountAndRemarkTiles({
  form: { rows, values },
  choices,
  isMultiline,
}: BookingTilesProps & { isMultiline?: boolean }) {
  const word = payWord(values.payType)
  return (
    <>
      <ChoiceSingleTile
        pickerType="keyedlist"
        label={`${word}账户`}
        choices={choices.accounts}
        controller={rows.account}
      />
      <StringInputTile
        label={`${word}说明`}
        keyboardType={isMultiline ? 'multiline' : 'text'}
        controller={rows.remark}
      />
    </>
  )
}
