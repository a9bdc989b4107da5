import type { Loaded } from '#/common/loading/use-load'
import type { CustomerDetails } from '#/routes/customers/load-customer'

/** What each part of a customer's details is drawn with. */
export interface CustomerProps {
  customer: CustomerDetails
  loaded: Loaded<CustomerDetails>
  /** Takes over what the service has saved or told, without asking it again. */
  onChanged: (changed: Partial<CustomerDetails>) => void
}
