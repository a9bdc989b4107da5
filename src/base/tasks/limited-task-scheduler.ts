/** A piece of work for a `LimitedTaskScheduler`. Its hooks follow its progress. */
export abstract class Task<TResult> {
  /** Settles with the run that was scheduled last; there is none before the first one. */
  completion?: Promise<TResult>
  /** Why the last run failed. */
  error?: unknown
  #settle?: { resolve(result: TResult): void; reject(error: unknown): void }

  protected onScheduled() {}
  protected onStarted() {}
  protected onSuccess(_result: TResult) {}
  protected onFailed(_error: unknown) {}

  scheduled() {
    this.completion = new Promise((resolve, reject) => {
      this.#settle = { resolve, reject }
    })
    // A failure that nobody awaits is no fault of the program: the hooks have told it.
    this.completion.catch(() => {})
    this.onScheduled()
  }

  started() {
    this.onStarted()
  }

  succeeded(result: TResult) {
    this.#settle?.resolve(result)
    this.onSuccess(result)
  }

  failed(error: unknown) {
    this.error = error
    this.#settle?.reject(error)
    try {
      this.onFailed(error)
    } catch (fault) {
      // Nobody is left to be told, and the tasks behind this one must still run.
      console.error(fault)
    }
  }
}

/** Runs tasks one at a time in the order in which they were submitted. */
export abstract class LimitedTaskScheduler<TResult, TTask extends Task<TResult>> {
  readonly #waiting: TTask[] = []
  #running?: TTask

  protected abstract execute(task: TTask): Promise<TResult>

  get isBusy() {
    return this.#running !== undefined
  }

  isInQueue(task: TTask) {
    return this.#running === task || this.#waiting.includes(task)
  }

  /** A task that waits or runs already is not queued again. One that has ended runs once more. */
  enqueue(task: TTask) {
    if (this.isInQueue(task)) return
    try {
      task.scheduled()
    } catch (error) {
      task.failed(error)
      return
    }
    this.#waiting.push(task)
    if (!this.#running) void this.#work()
  }

  async #work() {
    for (let task = this.#waiting.shift(); task; task = this.#waiting.shift()) {
      this.#running = task
      try {
        task.started()
        task.succeeded(await this.execute(task))
      } catch (error) {
        task.failed(error)
      }
      this.#running = undefined
    }
  }
}
