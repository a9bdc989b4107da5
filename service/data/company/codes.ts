import { collection } from '../../base/memory'

/** Codes sent by text message, by event and mobile number, such as "register 13900000000". */
export const codes = collection(() => new Map<string, string>())
