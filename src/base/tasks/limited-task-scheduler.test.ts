import { expect, test, vi } from 'vitest'
import { LimitedTaskScheduler, Task } from './limited-task-scheduler'

class Job extends Task<string> {
  constructor(
    readonly run: () => Promise<string>,
    public override urgency = () => 0,
  ) {
    super()
  }

  protected override onFailed() {
    throw new Error('A fault in a hook stops no other task')
  }
}

class Queue extends LimitedTaskScheduler<string, Job> {
  protected execute(job: Job) {
    return job.run()
  }
}

test('runs one task after the other, also after a failure', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {})
  const queue = new Queue()
  const log: string[] = []
  const job = (name: string, fails = false) =>
    new Job(async () => {
      log.push(`${name} starts`)
      await Promise.resolve()
      log.push(`${name} ends`)
      if (fails) throw new Error(name)
      return name
    })
  const first = job('first', true)
  const second = job('second')
  queue.enqueue(first)
  queue.enqueue(second)
  queue.enqueue(second)
  await expect(first.completion).rejects.toThrow('first')
  expect(await second.completion).toBe('second')
  expect(log).toEqual(['first starts', 'first ends', 'second starts', 'second ends'])

  queue.enqueue(first)
  await expect(first.completion).rejects.toThrow('first')
  expect(log).toHaveLength(6)
})

test('the most urgent runs first, also one that is submitted on the answer to another', async () => {
  const queue = new Queue()
  const log: string[] = []
  const submit = (name: string, urgency: number) => {
    const job = new Job(
      async () => `${log.push(name)}`,
      () => urgency,
    )
    queue.enqueue(job)
    return job
  }
  submit('hidden', 2)
  const shown = submit('comes into sight', 3)
  submit('names', 1)
  await submit('details', 0).completion
  await new Promise(resolve => setTimeout(resolve))
  shown.urgency = () => 0
  await submit('their rows', 0).completion
  await submit('last', 2).completion
  expect(log).toEqual(['details', 'comes into sight', 'their rows', 'names', 'hidden', 'last'])
})
