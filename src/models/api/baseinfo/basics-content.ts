import { integer, list, mapOf, record, text } from '#/base/records/record'

/** The company's coded values by category, such as "bloodtype". */
export const BasicsResponseContent = mapOf(list(record({ code: integer, name: text })))
