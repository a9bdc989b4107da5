import { named, orNull, record, text, type ValueOf } from '#/base/records/record'
import { layoutMembers } from '#/models/company/layout-members'

/** Read and written alike, but the pictures come as whole addresses and go as paths. */
export const ConfigsContent = record({
  logoImage: named('logoimg', text),
  launchImage: named('appstartimg', text),
  ...layoutMembers,
  /** Stands at the bottom of the aunties' resumes. */
  resumeTips: named('auntietips', orNull(text)),
})
export type ConfigsContent = ValueOf<typeof ConfigsContent>
