/** How a customer came to the company. */
export interface CustomerReference {
  readonly code?: string
  readonly name?: string
  /** Given by the service, not by the company. */
  readonly systemCode?: boolean
}
