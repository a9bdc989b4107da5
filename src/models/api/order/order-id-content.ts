import { record, text } from '#/base/records/record'

export const GetOrderIdRequestContent = record({ orderno: text })

export const GetOrderIdResponseContent = record({ orderid: text })
