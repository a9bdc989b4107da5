/** A piece of work for a `LimitedTaskScheduler`. Its hooks follow its progress. */
export abstract class Task<TResult> {
  /** Settles with the run that was scheduled last; there is none before the first one. */
  completion?: Promise<TResult>
  /** Why the last run failed. */
  error?: unknown
  #settle?: { resolve(result: TResult): void; reject(error: unknown): void }

  /** 0 cannot wait; of the others the lowest runs first. It may change until the task runs. */
  urgency() {
    return 0
  }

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

/** In milliseconds. Whoever has just got an answer asks on within it. */
const pause = 50

/** Runs tasks one at a time, those of the same urgency in the order in which they were submitted. */
export abstract class LimitedTaskScheduler<TResult, TTask extends Task<TResult>> {
  readonly #waiting: TTask[] = []
  #running?: TTask
  #work?: Promise<void>
  #endPause = () => {}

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
    if (isUrgent(task)) this.#endPause()
    this.#work ??= this.#runAll()
  }

  async #runAll() {
    while (this.#waiting.length) {
      if (!this.#waiting.some(isUrgent)) await this.#pause()
      await this.#run(this.#takeNext())
    }
    this.#work = undefined
  }

  #pause() {
    return new Promise<void>(resolve => {
      this.#endPause = resolve
      setTimeout(resolve, pause)
    })
  }

  #takeNext() {
    const urgencies = this.#waiting.map(task => task.urgency())
    const [next] = this.#waiting.splice(urgencies.indexOf(Math.min(...urgencies)), 1)
    return next as TTask
  }

  async #run(task: TTask) {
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

const isUrgent = (task: { urgency(): number }) => task.urgency() === 0
