import {
  flag,
  integer,
  list,
  named,
  record,
  required,
  text,
  type ValueOf,
  withDefault,
} from '#/base/records/record'
import { seconds } from '#/base/records/record-kinds'
import { PhotoContent } from '#/models/api/photo-content'

export const evaluationTypes = { customer: 0, staff: 1, ban: 2 }

const code = required(text)

/** From 1 to 5. */
const scores = { manner: integer, skill: integer, duty: integer, morals: integer }
export type Aspect = keyof typeof scores

export const EvaluationListRequestContent = record({
  page: required(integer),
  limit: required(integer),
  /** Without it, those of all aunties. */
  unicode: text,
  type: integer,
})

const Evaluation = record({
  code,
  auntieName: named('username', text),
  /** Who wrote it. */
  nickname: text,
  comment: text,
  ...scores,
  banned: named('blackstatus', withDefault(flag, false)),
  /** On her resume. */
  shown: named('showstatus', withDefault(flag, true)),
  images: named('imglist', withDefault(list(PhotoContent), [])),
  updateTime: named('updatetime', seconds),
})
export type Evaluation = ValueOf<typeof Evaluation>

export const EvaluationListResponseContent = record({
  total: integer,
  list: required(list(Evaluation)),
})

export const EvaluateRequestContent = record({
  unicode: required(text),
  banned: named('blackstatus', flag),
  shown: named('showstatus', flag),
  comment: text,
  ...scores,
  /** Paths in the object store. */
  images: named('imglist', list(text)),
})
export type EvaluateRequestContent = ValueOf<typeof EvaluateRequestContent>

export const SetEvaluationShownRequestContent = record({ code, shown: named('showstatus', flag) })

export const DeleteEvaluationRequestContent = record({ code })

export const CreateEvaluateUrlRequestContent = record({ unicode: required(text) })

export const CreateEvaluateUrlResponseContent = record({ url: text })
