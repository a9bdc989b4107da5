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
  return hasUnions ? { state, query: check.query, showWarning: check.showWarning } : undefined
}

class UnionCheck extends ValueController<CheckState> {
  #isAsking = false

  constructor(private readonly entry: IdentityEntry) {
    super()
  }

  /** Any change of name or number forgets the answer; so does the end of the form. */
  watch() {
    const { name, idcardNo } = this.entry.rows
    const stops = [name, idcardNo].map(row => row.subscribe(() => this.clear()))
    return () => {
      for (const stop of stops) stop()
      this.clear()
    }
  }

  readonly query = async () => {
    const auntie = this.#identity()
    const { length } = auntie.idcardNo.trim()
    if (!auntie.name.trim() || !(this.entry.isNew ? length > 0 : length === 18)) return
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

  #identity() {
    const { name, idcardNo } = this.entry.rows
    return { name: name.value ?? '', idcardNo: idcardNo.value ?? '' }
  }
}
