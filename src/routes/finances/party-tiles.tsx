import type { ValueController } from '#/base/value-controller'
import { showAuntiesPicker } from '#/domains/aunties/aunties-picker'
import { showCustomersPicker } from '#/domains/customers/customers-picker'
import { TargetType } from '#/models/subject'
import { ChoiceTile } from '#/widgets/form/choice-tile'
import { StringInputTile } from '#/widgets/form/input-tile'
import type { Form } from '#/widgets/form/use-form'
import type { PickingOptions } from '#/widgets/pickers/entity-picker'
import type { PayValues } from './pay-values'

/** The auntie or the customer: picked from the register, or known by a number alone. */
export function PartyTiles({ form: { rows, values } }: { form: Form<PayValues> }) {
  return (
    <>
      {values.targetType === TargetType.auntie ? (
        <PersonTile label="阿姨" controller={rows.auntie} showPicker={showAuntiesPicker} />
      ) : (
        <PersonTile label="客户" controller={rows.customer} showPicker={showCustomersPicker} />
      )}
      <StringInputTile
        label="手机号码"
        keyboardType="tel"
        hintText={`请输入${values.targetType?.name}手机号码`}
        controller={rows.mobile}
      />
    </>
  )
}

interface PersonTileProps<T> {
  label: string
  controller: ValueController<T>
  showPicker: (options: PickingOptions<T>) => Promise<readonly T[] | undefined>
}

function PersonTile<T>({ label, controller, showPicker }: PersonTileProps<T>) {
  async function pick(person?: T) {
    const picked = await showPicker({
      maxSelection: 1,
      picked: person ? [person] : [],
      showPicked: false,
    })
    return picked?.length ? { action: 'confirm' as const, data: picked[0] } : undefined
  }

  return (
    <ChoiceTile
      label={label}
      hintText={`请选择${label}`}
      controller={controller}
      onShowPicker={pick}
    />
  )
}
