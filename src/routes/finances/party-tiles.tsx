import { showAuntiesPicker } from '#/domains/aunties/aunties-picker'
import { showCustomersPicker } from '#/domains/customers/customers-picker'
import { PersonTile } from '#/domains/people/person-tile'
import { TargetType } from '#/models/money/subject'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import type { Form } from '#/widgets/form/use-form'
import type { PayValues } from './pay-values'

/** The auntie or the customer: picked from the register, or known by a number alone. */
export function PartyTiles({ form: { rows, values } }: { form: Form<PayValues> }) {
  const tile = {
    picking: { showPicked: false },
    // The number in the row is that of whoever stood here before.
    onValueChanged: () => rows.mobile.clear(),
  }
  return (
    <>
      {values.targetType === TargetType.auntie ? (
        <PersonTile
          {...tile}
          label="阿姨"
          controller={rows.auntie}
          showPicker={showAuntiesPicker}
        />
      ) : (
        <PersonTile
          {...tile}
          label="客户"
          controller={rows.customer}
          showPicker={showCustomersPicker}
        />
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
