import { named, record, text } from '#/base/records/record'

/** A stored photo or video, with the address of a smaller copy. */
export const PhotoContent = record({ url: text, thumbUrl: named('thumburl', text) })
