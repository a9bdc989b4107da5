import { baseinfoApi } from '#/api/baseinfo-api'
import { changes } from '#/api/client/changes'
import type { ValueController } from '#/base/state/value-controller'
import { basicsUtils } from '#/common/reference/basics-utils'
import type { CustomerReference } from '#/models/customers/customer-reference'
import { choiceNamed } from '#/models/values/choice'
import { AddText } from '#/widgets/controls/add-text'
import { CheckedLabel } from '#/widgets/controls/checked-label'
import { ChoiceSingleTile } from '#/widgets/form/choices/choice-single-tile'
import type { ChoiceTileProps } from '#/widgets/form/choices/choice-tile'
import { useLayer } from '#/widgets/frame/use-layer'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { showNameDialog } from '#/widgets/overlays/text-dialog'

interface CustomerReferenceTileProps extends ChoiceTileProps<CustomerReference> {
  controller: ValueController<CustomerReference>
}

/** A row for where a customer or an order came from. A source that is missing is added on the spot. */
export function CustomerReferenceTile(tile: CustomerReferenceTileProps) {
  return (
    <ChoiceSingleTile
      {...tile}
      pickerType="normal"
      choices={basicsUtils.customerReferences}
      extraActions={<AddReferenceLabel controller={tile.controller} />}
    />
  )
}

function AddReferenceLabel({ controller }: Pick<CustomerReferenceTileProps, 'controller'>) {
  const picker = useLayer()
  return (
    <CheckedLabel onPressed={() => addReference(controller, picker.close)}>
      <AddText />
    </CheckedLabel>
  )
}

async function addReference(row: ValueController<CustomerReference>, onAdded: () => void) {
  const name = await showNameDialog({ title: '添加自定义来源', hintText: '请输入自定义来源名称' })
  if (!name) return
  const reference = await runWithOverlay('加载中...', referenceNamed(name))
  if (!reference) return
  row.value = reference
  onAdded()
}

async function referenceNamed(name: string): Promise<CustomerReference> {
  // A colleague may have made it since the list was loaded.
  changes.announce('customerReferences')
  const known = choiceNamed(await basicsUtils.customerReferences(), name)
  if (known) return known
  const { code } = await baseinfoApi.newCustomerReference(name)
  return { code, name, systemCode: false }
}
