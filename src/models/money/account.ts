/** Where customers pay to. */
export interface Account {
  readonly code?: string
  readonly name?: string
  readonly enabled?: boolean
  /** Where the picture of the QR code is stored, and the address that shows it. */
  readonly qrcodeImagePath?: string
  readonly qrcodeImageUrl?: string
  /** Given by the service, not by the company. */
  readonly systemCode?: boolean
}
