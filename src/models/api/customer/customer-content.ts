import { named, record, required, text } from '#/base/records/record'

export const customerId = named('id', required(text))

/** Asks for something of one customer. */
export const CustomerContent = record({ unicode: customerId })
