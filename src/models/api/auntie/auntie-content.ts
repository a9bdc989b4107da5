import { record, required, text } from '#/base/records/record'

/** Asks for something of one auntie. */
export const AuntieContent = record({ unicode: required(text) })
