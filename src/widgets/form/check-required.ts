import { showToast } from '#/common/navigation/toast'

/** Says what is missing first. True when nothing is. */
export function checkRequired(...rows: [value: unknown, message: string][]) {
  const missing = rows.find(([value]) => value === undefined || value === '')
  if (missing) showToast(missing[1])
  return !missing
}
