import { baseinfoApi } from '#/api/baseinfo-api'
import { bossApi } from '#/api/boss-api'
import { Freshness, type Topic } from '#/api/client/changes'
import { messageApi } from '#/api/message-api'
import { todoApi, todoTopics } from '#/api/todo-api'
import { ChangeNotifier } from '#/base/state/change-notifier'
import { storeUtils } from '#/common/reference/store-utils'
import { authorized } from '#/common/session/failures'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { profileUtils } from '#/common/session/profile-utils'
import { rights } from '#/common/session/rights'

type Answer<T extends (...args: never[]) => Promise<unknown>> = Awaited<ReturnType<T>>

/** What the home screen shows; absent is what has never been loaded. */
export interface HomeContent {
  /** What is absent now could not be loaded. */
  wasAsked?: boolean
  messages?: Answer<typeof messageApi.newest>['list']
  todos?: Answer<typeof todoApi.todos>['list']
  advertisements?: Answer<typeof baseinfoApi.advertisements>['list']
  saleStatistics?: Answer<typeof bossApi.homeStatistics>
}

export class HomeData extends ChangeNotifier {
  content: HomeContent = {}

  readonly messages = this.#part('messages', ['messages'], () => this.refreshMessages())
  readonly todos = this.#part('todos', todoTopics, () => this.#refreshTodos())
  // A company that changes to the cleaning layout has not been asked for its sales yet.
  readonly saleStatistics = this.#part('saleStatistics', ['orders', 'configs'], () =>
    this.#refreshSaleStatistics(),
  )
  readonly advertisements = this.#part('advertisements', [], () => this.#refreshAdvertisements())

  /** Stops at the first failure, of which the user has then been told, and keeps what was there. */
  async refresh() {
    const steps: (() => Promise<unknown>)[] = [
      storeUtils.accessStores,
      () => this.refreshMessages(),
      () => this.#refreshTodos(),
      () => this.#refreshSaleStatistics(),
      () => this.#refreshAdvertisements(),
    ]
    try {
      for (const step of steps) {
        // The user may have signed out meanwhile.
        if (!profileUtils.profile.token) return
        await authorized(step())
      }
    } catch (error) {
      // What comes behind the failed step is asked for by itself, a little later.
      for (const part of [this.todos, this.saleStatistics, this.advertisements]) {
        part.freshness.expire()
      }
      throw error
    } finally {
      this.#change({ wasAsked: true })
    }
  }

  /** Nobody is told of a failure, as this also runs by itself. */
  async refreshMessages() {
    const call = this.messages.freshness.askAnew(messageApi.newest)
    const answer = await call.catch(() => undefined)
    if (answer) this.#change({ messages: answer.list ?? [] })
    profileNotifier.messageCount = answer?.total ?? 0
  }

  async #refreshTodos() {
    const { list = [] } = await this.todos.freshness.askAnew(() =>
      todoApi.todos({ page: 1, limit: 5, status: 0 }),
    )
    this.#change({ todos: list })
  }

  async #refreshSaleStatistics() {
    const { freshness } = this.saleStatistics
    if (!rights.seeSaleStatistics()) return freshness.startOver()
    this.#change({ saleStatistics: await freshness.askAnew(bossApi.homeStatistics) })
  }

  async #refreshAdvertisements() {
    if (!rights.seeAllFeatures()) return
    const { list = [] } = await this.advertisements.freshness.askAnew(baseinfoApi.advertisements)
    this.#change({ advertisements: list })
  }

  /** Follows saves on other screens. What fails is tried again: the user only hears of a refused token. */
  #part(name: keyof HomeContent, topics: readonly Topic[], refresh: () => Promise<unknown>) {
    const freshness = new Freshness(topics)
    const follow = async () => {
      const { isDiscarded } = freshness
      // It is on its way, and has not failed.
      if (isDiscarded) this.#change({ [name]: undefined, wasAsked: false })
      await authorized(refresh(), { isQuiet: () => true }).catch(() => {})
      if (isDiscarded) this.#change({ wasAsked: true })
    }
    return { freshness, follow }
  }

  #change(changes: HomeContent) {
    this.content = { ...this.content, ...changes }
    this.notifyListeners()
  }
}
