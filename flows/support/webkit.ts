import { type ChildProcess, spawn } from 'node:child_process'
import { once } from 'node:events'
import { createServer } from 'node:net'
import { setTimeout as sleep } from 'node:timers/promises'
import { lookingFirst } from './app'

/** The engine of all browsers on iPhones, by way of the driver that Debian has for it. */
export class WebKit {
  readonly #processes: ChildProcess[] = []
  #address = ''

  async start() {
    process.once('exit', this.#end)
    const screen = this.#spawn('Xvfb', ['-displayfd', '1', '-screen', '0', '1280x1024x24'])
    const [display] = await once(screen.stdout, 'data')
    const port = await freePort()
    this.#spawn('WebKitWebDriver', [`--port=${port}`], {
      DISPLAY: `:${String(display).trim()}`,
      TZ: 'Asia/Shanghai',
      NO_AT_BRIDGE: '1',
    })
    this.#address = `http://127.0.0.1:${port}`
    await until('the driver', () => this.#call('/status'))
    const { sessionId } = await this.#call('/session', { capabilities: {} })
    this.#address += `/session/${sessionId}`
    await this.#call('/window/rect', { width: 390, height: 844 })
  }

  async stop() {
    await this.#call('', undefined, 'DELETE').catch(() => {})
    this.#end()
    process.off('exit', this.#end)
  }

  /** With the browsers that they have started. */
  readonly #end = () => {
    for (const { pid } of this.#processes.splice(0)) {
      try {
        if (pid) process.kill(-pid)
      } catch {
        // It had ended by itself.
      }
    }
  }

  async open(url: string) {
    await this.#call('/url', { url })
    // Else a tap may miss what still slides in.
    await this.run(() => document.documentElement.style.setProperty('--move', '1ms'))
  }

  /** Runs a function in the page. */
  run<Result, Args extends unknown[]>(work: (...args: Args) => Result, ...args: Args) {
    return this.#call('/execute/sync', { script: `return (${work})(...arguments)`, args })
  }

  /** Looks at, then taps the newest control in front whose name begins like this. */
  async tap(name: string) {
    await until(name, () => this.run(findControl, name))
    await sleep(lookingFirst)
    await until(name, async () => {
      const found = await this.run(findControl, name)
      return found && this.#call(`/element/${idOf(found)}/click`, {}).then(() => true)
    })
  }

  /** All that the control says. */
  read = (name: string) =>
    until(name, async () => {
      const found = await this.run(findControl, name)
      return found && this.#call(`/element/${idOf(found)}/text`)
    })

  async type(name: string, text: string) {
    await this.tap(name)
    const field = await this.#call('/element/active')
    await this.#call(`/element/${idOf(field)}/value`, { text })
  }

  /** A picture of the page, as PNG in base64. */
  picture = () => this.#call('/screenshot')

  #spawn(command: string, args: string[], env?: Record<string, string>) {
    const started = spawn(command, args, {
      detached: true,
      stdio: ['ignore', 'pipe', 'ignore'],
      env: { ...process.env, ...env },
    })
    started.stdout.resume()
    this.#processes.push(started)
    return started
  }

  async #call(path: string, body?: object, method = body ? 'POST' : 'GET') {
    const answer = await fetch(this.#address + path, { method, body: JSON.stringify(body) })
    const { value } = await answer.json()
    if (!answer.ok) throw new Error(`${path}: ${value.error} ${value.message}`)
    return value
  }
}

/** The driver gives an element as an object with one key, which all drivers share. */
const idOf = (element: object) => Object.values(element)[0]

/** What is found in the page in front. A field goes by its label or its placeholder. */
function findControl(name: string) {
  const front = '.layer:not([data-covered], [data-leaving], [inert])'
  const controls = document.querySelectorAll<HTMLInputElement>(
    ['button', 'label', 'input', 'textarea', '[role]'].map(kind => `${front} ${kind}`).join(),
  )
  return [...controls].findLast(control =>
    [control.ariaLabel, control.placeholder, control.textContent].some(text =>
      text?.trim().startsWith(name),
    ),
  )
}

async function until<Result>(what: string, get: () => Promise<Result>, limit = 30_000) {
  let failure: unknown
  for (const end = Date.now() + limit; Date.now() < end; await sleep(100)) {
    try {
      const result = await get()
      if (result) return result
    } catch (error) {
      failure = error
    }
  }
  throw new Error(`Waited in vain for ${what}`, { cause: failure })
}

async function freePort() {
  const server = createServer().listen(0, '127.0.0.1')
  await once(server, 'listening')
  const address = server.address()
  server.close()
  return typeof address === 'object' ? address?.port : undefined
}
