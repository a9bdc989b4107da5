import { integer, list, named, record, required, text, type ValueOf } from '#/base/records/record'
import { seconds } from '#/base/records/record-kinds'

/** A save without `url` keeps the picture. */
const shown = { title: text, subtitle: text, url: text }

/** A save without one of them clears it. */
const period = { startTime: named('starttime', seconds), endTime: named('endtime', seconds) }

const MicrositeAdv = record({ id: required(integer), ...shown, thumbUrl: text, ...period })
export type MicrositeAdv = ValueOf<typeof MicrositeAdv>

export const MicrositeAdvListResponseContent = record({ list: required(list(MicrositeAdv)) })

/** Without an `id` it is a new one. */
export const SaveMicrositeAdvRequestContent = record({ id: integer, ...shown, ...period })

const MicrositeAdv2 = record({ ...shown, thumbUrl: text })
export type MicrositeAdv2 = ValueOf<typeof MicrositeAdv2>

/** No `adv` as long as the slot has never been filled. */
export const GetMicrositeAdv2ResponseContent = record({ adv: MicrositeAdv2 })

export const SaveMicrositeAdv2RequestContent = record(shown)
