import { flag, integer, named, record, required, text, type ValueOf } from '#/base/records/record'
import { identityMembers, jobMembers, photoType, profileMembers } from './details-content'

/** Without `unicode` she is entered as a new one. */
export const SaveBaseRequestContent = record({ unicode: text, ...identityMembers })
export type SaveBaseRequestContent = ValueOf<typeof SaveBaseRequestContent>

export const SaveBaseResponseContent = record({ unicode: text })

export const SaveJobRequestContent = record({ unicode: required(text), ...jobMembers })

export const SaveProfileRequestContent = record({ unicode: required(text), ...profileMembers })

/** Either her portrait, or a photo with its kind. */
export const SavePhotoRequestContent = record({
  unicode: required(text),
  avatar: text,
  url: text,
  type: named('imgtype', photoType),
})

export const SavePhotoResponseContent = record({ id: integer })

export const DeletePhotoRequestContent = record({ unicode: required(text), id: required(integer) })

export const ReorderImageRequestContent = record({
  unicode: required(text),
  id: named('image_id', required(integer)),
  /** The neighbour. */
  neighbourId: named('pre_image_id', required(integer)),
  /** Whether the photo now stands before it. */
  isBefore: named('sorttype', flag),
})
