import { showAuntiesPicker } from '#/domains/aunties/aunties-picker'
import { showCustomersPicker } from '#/domains/customers/customers-picker'
import { PersonTile } from '#/domains/people/person-tile'
import { TargetType } from '#/models/money/subject'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import type { Form } from '#/widgets/form/use-form'
import type { PayValues } from './pay-values'

const picking = { showPicked: false }

/** The auntie or the customer: picked from the register, or known by a number alone. */
export function PartyTiles({ form: { rows, values } }: { form: Form<PayValues> }) {
  return (
    <>
      {values.targetType === TargetType.auntie ? (
        <PersonTile
          label="阿姨"
          controller={rows.auntie}
          showPicker={showAuntiesPicker}
          picking={picking}
        />
      ) : (
        <PersonTile
          label="客户"
          controller={rows.customer}
          showPicker={showCustomersPicker}
          picking={picking}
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
