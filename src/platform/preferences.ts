import { isNative } from './platform'

/** Where texts survive a restart. It may refuse or lose them: nothing depends on it. */
export interface TextStore {
  read(key: string): Promise<string | null>
  write(key: string, text: string | undefined): Promise<void>
}

const keys = [
  'profile_cache',
  'district_cache',
  'basics_cache',
  'basics_jobs_cache',
  'basics_skills_cache',
] as const
export type PreferenceKey = (typeof keys)[number]

const values = new Map<string, string>()
let store: TextStore | undefined
let written: Promise<unknown> = Promise.resolve()

/** Reads everything once, so that the rest of the app can read without waiting. */
export async function openPreferences() {
  store = isNative ? (await import('./preferences-device')).deviceStore : browserStore
  for (const key of keys) {
    const text = await store.read(key).catch(() => null)
    if (text !== null) values.set(key, text)
  }
}

export const preferences = {
  get: (key: PreferenceKey) => values.get(key),

  /** Without a text the key is removed. Nobody waits for the store, and nobody hears of its failures. */
  set(key: PreferenceKey, text: string | undefined) {
    if (text === undefined) values.delete(key)
    else values.set(key, text)
    written = written.then(() => store?.write(key, text)).catch(() => {})
  },
}

const browserStore: TextStore = {
  read: async key => localStorage.getItem(key),
  async write(key, text) {
    if (text === undefined) localStorage.removeItem(key)
    else localStorage.setItem(key, text)
  },
}
