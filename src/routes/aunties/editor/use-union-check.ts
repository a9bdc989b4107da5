import { useEffect, useState } from 'react'
import { unionApi } from '#/api/union-api'
import { equals } from '#/base/equals'
import { useNotifier } from '#/base/state/use-notifier'
import { ValueController } from '#/base/state/value-controller'
import { push } from '#/common/navigation/navigator'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { confirm } from '#/widgets/overlays/dialogs'
import type { CheckState } from './check-indicator'
import type { IdentityEntry } from './identity-entry'

/** Whether the company's alliances have warned of the person in the form. None where it takes no part. */
export function useUnionCheck(entry: IdentityEntry) {
  const [check] = useState(() => new UnionCheck(entry))
  const state = useNotifier(check, ({ value = 'unknown' }) => value)
  const hasUnions = useNotifier(profileNotifier, ({ hasUnions }) => hasUnions)
  useEffect(() => check.watch(), [check])
  const { query, onTyped, showWarning } = check
  return hasUnions ? { state, query, onTyped, showWarning } : undefined
}

const typingPauseMs = 300

class UnionCheck extends ValueController<CheckState> {
  #isAsking = false
  #pause?: ReturnType<typeof setTimeout>

  constructor(private readonly entry: IdentityEntry) {
    super()
  }

  /** Any change of name or number forgets the answer; so does the end of the form. */
  watch() {
    const { name, idcardNo } = this.entry.rows
    const stops = [name, idcardNo].map(row => row.subscribeToValue(() => this.clear()))
    return () => {
      for (const stop of stops) stop()
      clearTimeout(this.#pause)
      this.clear()
    }
  }

  /** Asks once the keys rest: a request for each of them makes typing lag. */
  readonly onTyped = () => {
    clearTimeout(this.#pause)
    if (!this.#canAsk()) return
    this.value = 'querying'
    this.#pause = setTimeout(this.query, typingPauseMs)
  }

  readonly query = async () => {
    clearTimeout(this.#pause)
    if (!this.#canAsk()) return
    const auntie = this.#identity()
    this.value = 'querying'
    // Requests go one at a time: what is typed meanwhile is asked about once, afterwards.
    if (this.#isAsking) return

    this.#isAsking = true
    const answer = await unionApi.checkAuntie(auntie).catch(() => undefined)
    this.#isAsking = false
    if (this.value !== 'querying') return
    if (!equals(auntie, this.#identity())) return void this.query()

    this.value = answer && (answer.hasTimelines ? 'warning' : 'passed')
    if (answer?.hasTimelines) await this.#offerTimelines()
  }

  readonly showWarning = async () => {
    if ((await this.#offerTimelines('重新查询')) === false) await this.query()
  }

  async #offerTimelines(cancelText?: string) {
    const question = '发现阿姨相关的圈子提醒，是否查看？'
    const isWanted = await confirm(question, { okText: '查看提醒', cancelText })
    if (isWanted) void push('/union/auntie', this.#identity())
    return isWanted
  }

  #canAsk() {
    const { name, idcardNo } = this.#identity()
    const { length } = idcardNo.trim()
    return name.trim() !== '' && (this.entry.isNew ? length > 0 : length === 18)
  }

  #identity() {
    const { name, idcardNo } = this.entry.rows
    return { name: name.value ?? '', idcardNo: idcardNo.value ?? '' }
  }
}
