import { record, text } from '#/base/records/record'

export const LoginRequestContent = record({ username: text, password: text })

export const LoginResponseContent = record({ token: text })
