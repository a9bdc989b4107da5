/** What an auntie can do. One that was only typed in so far has no code. */
export interface Skill {
  readonly code?: string
  readonly name?: string
  readonly pinyin?: string
  readonly sortId?: number
  /** Given by the service, not by the company. */
  readonly systemCode?: boolean
  /** Codes of the jobs that it belongs to. */
  readonly jobs: readonly string[]
}
