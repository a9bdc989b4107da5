import { baseinfoApi } from '#/api/baseinfo-api'
import { bossApi } from '#/api/boss-api'
import { Freshness } from '#/api/client/changes'
import { messageApi } from '#/api/message-api'
import { todoApi, todoTopics } from '#/api/todo-api'
import { ChangeNotifier } from '#/base/state/change-notifier'
import { storeUtils } from '#/common/reference/store-utils'
import { authorized } from '#/common/session/failures'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { profileUtils } from '#/common/session/profile-utils'
import { rights } from '#/common/session/rights'
import { setPushTags } from './push-tags'

type Answer<T extends (...args: never[]) => Promise<unknown>> = Awaited<ReturnType<T>>

/** What the home screen shows; absent is what has never been loaded. */
export interface HomeContent {
  messages?: Answer<typeof messageApi.newest>['list']
  todos?: Answer<typeof todoApi.todos>['list']
  advertisements?: Answer<typeof baseinfoApi.advertisements>['list']
  saleStatistics?: Answer<typeof bossApi.homeStatistics>
}

export class HomeData extends ChangeNotifier {
  content: HomeContent = {}

  /** They follow saves on other screens. */
  readonly todos = {
    freshness: new Freshness(todoTopics),
    // The user has been told of a failure.
    reload: () => this.#refreshTodos().catch(() => {}),
  }

  readonly messages = {
    freshness: new Freshness(['messages']),
    reload: () => this.refreshMessages(),
  }

  readonly saleStatistics = {
    // A company that changes to the cleaning layout has not been asked for its sales yet.
    freshness: new Freshness(['orders', 'configs']),
    reload: () => this.#refreshSaleStatistics().catch(() => {}),
  }

  /** Stops at the first failure, of which the user has then been told, and keeps what was there. */
  async refresh() {
    const steps = [
      refreshStores,
      storeUtils.accessStores,
      () => this.refreshMessages(),
      () => this.#refreshTodos(),
      () => this.#refreshSaleStatistics(),
      () => this.#refreshAdvertisements(),
    ]
    try {
      for (const step of steps) {
        // A refused call signs the user out: the others would only be refused as well.
        if (profileUtils.profile.token) await step()
      }
    } finally {
      this.#change({ messages: [], todos: [], ...this.content })
    }
  }

  /** Nobody is told of a failure, as this also runs by itself. */
  async refreshMessages() {
    this.messages.freshness.renew()
    const answer = await messageApi.newest().catch(() => undefined)
    if (answer) this.#change({ messages: answer.list ?? [] })
    profileNotifier.messageCount = answer?.total ?? 0
  }

  async #refreshTodos() {
    this.todos.freshness.renew()
    const answer = await authorized(todoApi.todos({ page: 1, limit: 5, waitstatus: 0 }))
    if (answer) this.#change({ todos: answer.list ?? [] })
  }

  async #refreshSaleStatistics() {
    this.saleStatistics.freshness.renew()
    if (!rights.seeSaleStatistics()) return
    const saleStatistics = await authorized(bossApi.homeStatistics())
    if (saleStatistics) this.#change({ saleStatistics })
  }

  async #refreshAdvertisements() {
    if (!rights.seeAllFeatures()) return
    const answer = await authorized(baseinfoApi.advertisements())
    if (answer) this.#change({ advertisements: answer.list ?? [] })
  }

  #change(changes: HomeContent) {
    this.content = { ...this.content, ...changes }
    this.notifyListeners()
  }
}

async function refreshStores() {
  const stores = await storeUtils.stores()
  setPushTags(stores.map(store => store.id))
}
