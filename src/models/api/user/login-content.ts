/*
 * Describes what a login sends, and the token that its answer brings.
 */
import { record, text } from '#/base/records/record'
import { accountNumber } from '#/base/records/record-kinds'

export const LoginRequestContent = record({ username: accountNumber, password: text })

export const LoginResponseContent = record({ token: text })
