import { App } from '@capacitor/app'

/**
 * An answer arrives together with the user. And when the system asks whether the other app may be
 * opened, the user is back as well, but only for a moment.
 */
const graceMs = 1000

/** What another app answers; nothing when the user has come back from it without an answer. */
export async function untilBack<T>(ask: () => Promise<T>): Promise<T | undefined> {
  let hasLeft = false
  let timer: ReturnType<typeof setTimeout> | undefined
  let onBack = () => {}
  const listener = App.addListener('appStateChange', ({ isActive }) => {
    clearTimeout(timer)
    hasLeft ||= !isActive
    if (isActive && hasLeft) timer = setTimeout(onBack, graceMs)
  })
  const back = new Promise<undefined>(resolve => {
    onBack = () => resolve(undefined)
  })
  try {
    return await Promise.race([ask(), back])
  } finally {
    clearTimeout(timer)
    listener.then(({ remove }) => remove()).catch(() => {})
  }
}
