import type { Customer } from '#/models/customers/customer'
import { AutoSizeText } from '#/widgets/controls/auto-size-text'
import { type PickingOptions, showEntityPicker } from '#/widgets/pickers/entity-picker'
import { CustomerListItem } from './customer-list-item'
import { queryCustomers } from './query-customers'

/** Lets the user pick customers. Gives nothing when the page was left by the back button. */
export function showCustomersPicker(options: PickingOptions<Customer> = {}) {
  return showEntityPicker<Customer>({
    ...options,
    title: '选择客户',
    hintText: '请输入客户姓名或手机号',
    searchesOn: 'submit',
    load: queryCustomers,
    keyOf: ({ unicode }) => unicode,
    row: (customer, state) => <CustomerListItem customer={customer} {...state} />,
    square: ({ name = '' }) => (
      <div className="grid size-full items-center px-0.5 text-center">
        <AutoSizeText>{name}</AutoSizeText>
      </div>
    ),
  })
}
