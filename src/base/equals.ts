/** Whether two values say the same: dates by their moment, lists and objects by what they hold. */
export function equals(a: unknown, b: unknown): boolean {
  if (a instanceof Date && b instanceof Date) return a.getTime() === b.getTime()
  if (!isObject(a) || !isObject(b)) return Object.is(a, b)
  return Object.keys({ ...a, ...b }).every(key => equals(a[key], b[key]))
}

function isObject(value: unknown): value is Record<string, unknown> {
  return typeof value === 'object' && value !== null
}
