import { record, text } from '#/base/record'

export const GetOrderIdRequestContent = record({ orderno: text })

export const GetOrderIdResponseContent = record({ orderid: text })
