import type { ValueController } from '#/base/state/value-controller'
import { confirmed } from '#/models/route-result'
import { ChoiceMultiTile } from '#/widgets/form/choices/choice-multi-tile'
import { ChoiceTile } from '#/widgets/form/choices/choice-tile'
import type { Recipient, SendType } from './send-type'

interface RecipientsTileProps {
  controller: ValueController<Recipient[]>
  type: SendType
  /** Whose birthday it is. */
  celebrants: readonly Recipient[]
}

function summary(people: Recipient[]) {
  const name = people[0]?.name ?? ''
  return people.length > 1 ? `${name}等，${people.length}名` : name
}

export function RecipientsTile({ controller, type, celebrants }: RecipientsTileProps) {
  const tile = {
    controller,
    label: '\u3000发送给',
    hintText: '请选择短信发送给谁',
    valueFormatter: summary,
  }

  async function pick(before?: Recipient[]) {
    const picked = await type.people.pick(before)
    return picked?.length ? confirmed([...picked]) : undefined
  }

  return type.isBirthday ? (
    <ChoiceMultiTile {...tile} pickerType="keyedlist" namesOf="people" choices={celebrants} />
  ) : (
    <ChoiceTile {...tile} onShowPicker={pick} />
  )
}
