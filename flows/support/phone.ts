import { existsSync, readdirSync, readFileSync } from 'node:fs'
import type { Page } from '@playwright/test'
import project from '../../package.json' with { type: 'json' }

export type Platform = 'android' | 'ios'

/** As JSON, whatever a plugin takes. */
type Options = Record<string, unknown>
type Call = { callbackId: string; pluginId?: string; methodName: string; options: Options }

/** Where the phone finds the local service's pictures, and the web view finds nothing. */
const foreignHost = 'https://files.example'

/**
 * The wrapper's own bridge script, with a table in place of the native side. As with a service that
 * allows no other origin, only that side reaches the service.
 */
export class Phone {
  /** What the plugins answer; the others answer nothing. */
  readonly answers: Record<string, (options: Options) => unknown>
  readonly #files = new Map<unknown, Buffer[]>()
  readonly #calls: Call[] = []

  constructor(
    readonly page: Page,
    readonly platform: Platform,
    readonly origin: string,
  ) {
    const stored = new Map<unknown, unknown>()
    const append = ({ path, data }: Options) => {
      this.#files.set(path, [...(this.#files.get(path) ?? []), Buffer.from(String(data), 'base64')])
    }
    this.answers = {
      'Filesystem.writeFile': append,
      'Filesystem.appendFile': append,
      'Filesystem.getUri': ({ path }) => ({ uri: path }),
      'FileTransfer.uploadFile': options => this.#upload(options),
      'Preferences.get': ({ key }) => ({ value: stored.get(key) ?? null }),
      'Preferences.set': ({ key, value }) => void stored.set(key, value),
      'SecureStorage.internalGetItem': ({ prefixedKey }) => ({
        data: stored.get(prefixedKey) ?? null,
      }),
      'SecureStorage.internalSetItem': ({ prefixedKey, data }) =>
        void stored.set(prefixedKey, data),
      'SecureStorage.internalRemoveItem': ({ prefixedKey }) => ({
        success: stored.delete(prefixedKey),
      }),
      'Device.getInfo': () => ({ platform, model: 'Test', osVersion: '15', androidSDKVersion: 35 }),
      'AppLauncher.canOpenUrl': () => ({ value: true }),
      'AppLauncher.openUrl': () => ({ completed: true }),
      'InAppBrowser.openWebView': () => ({ id: 'view' }),
      'CapacitorHttp.request': options => this.#request(options),
    }
  }

  async switchOn() {
    await this.page.context().route(/\/(api|files|store)\//, route => route.abort())
    await this.page.exposeFunction('askPhone', (call: Call) => this.#answer(call))
    await this.page.addInitScript(bridgeScript(this.platform))
  }

  /** The options of each call so far to a method such as "App.minimizeApp". */
  callsTo(method: string) {
    return this.#calls.filter(call => nameOf(call) === method).map(call => call.options)
  }

  /** Tells the newest listener to an event. */
  async emit(eventName: string, data: Options = {}) {
    const listener = this.#calls.findLast(
      call => call.methodName === 'addListener' && call.options.eventName === eventName,
    )
    const result = { ...listener, success: true, save: true, data }
    await this.page.evaluate(`Capacitor.fromNative(${JSON.stringify(result)})`)
  }

  async #answer(call: Call) {
    this.#calls.push(call)
    if (!call.pluginId || call.methodName === 'addListener') return undefined
    try {
      return { ...call, success: true, data: await this.answers[nameOf(call)]?.(call.options) }
    } catch (error) {
      return {
        ...call,
        success: false,
        error: { ...Object(error), message: Object(error).message },
      }
    }
  }

  async #upload({ url, path, headers }: Options) {
    const body = Buffer.concat(this.#files.get(path) ?? [])
    const answer = await fetch(String(url), { method: 'POST', headers: Object(headers), body })
    if (!answer.ok) throw { data: { httpStatus: answer.status, body: await answer.text() } }
    return { responseCode: String(answer.status), response: await answer.text() }
  }

  async #request({ url, method, headers, data, responseType }: Options) {
    const answer = await fetch(String(url).replace(foreignHost, this.origin), {
      method: String(method),
      headers: Object(headers),
      body: data ? String(data) : undefined,
    })
    const body = Buffer.from(await answer.arrayBuffer())
    const isJson = answer.headers.get('content-type')?.includes('application/json')
    return {
      status: answer.status,
      headers: Object.fromEntries(answer.headers),
      data: isJson
        ? JSON.parse(body.toString().replaceAll(`${this.origin}/files`, `${foreignHost}/files`))
        : body.toString(responseType === 'blob' ? 'base64' : 'utf8'),
    }
  }
}

const nameOf = ({ pluginId, methodName }: Call) => `${pluginId}.${methodName}`

const read = (path: string) => readFileSync(`node_modules/${path}`, 'utf8')

function bridgeScript(platform: Platform) {
  const [channel, bridge] =
    platform === 'android'
      ? [
          'window.androidBridge = { postMessage: text => post(JSON.parse(text)) }',
          '@capacitor/android/capacitor/src/main/assets/native-bridge.js',
        ]
      : [
          `window.webkit = { messageHandlers: { bridge: { postMessage: post } } }
           window.prompt = () => 'false'`,
          '@capacitor/ios/Capacitor/Capacitor/assets/native-bridge.js',
        ]
  return `if (window === top) {
    const post = call => askPhone(call).then(result => result && Capacitor.fromNative(result))
    window.Capacitor = { Plugins: {} }
    window.CapacitorHttpAndroidInterface = { isEnabled: () => false }
    ${channel};
    ${read(bridge)}
    Capacitor.PluginHeaders = ${JSON.stringify(pluginsOf(platform))}
  }`
}

const pluginName =
  /@CapacitorPlugin\([^)]*?name = "(\w+)"|jsName = "(\w+)"|CAP_PLUGIN\(\w+, "(\w+)"|@CapacitorPlugin[\s\S]*?public class (\w+)/
const methodNames =
  /@PluginMethod[^{]*?(?:void|fun) (\w+)\(|CAPPluginMethod\(\s*name: "(\w+)"|(?:CAP_PLUGIN_METHOD|#selector)\((\w+)/g

/** Read from the native sources, so that a method which a plugin lacks fails as on a phone. */
function pluginsOf(platform: Platform) {
  const folders = Object.keys(project.dependencies).map(name => `${name}/${platform}`)
  return [...folders, `@capacitor/${platform}`]
    .filter(folder => existsSync(`node_modules/${folder}`))
    .flatMap(folder =>
      readdirSync(`node_modules/${folder}`, { recursive: true, encoding: 'utf8' })
        .filter(file => /\.(java|kt|swift|m)$/.test(file))
        .map(file => read(`${folder}/${file}`)),
    )
    .flatMap(source => {
      const name = pluginName.exec(source)?.slice(1).join('')
      const own = [...source.matchAll(methodNames)].map(found => found.slice(1).join(''))
      // Both systems give every plugin the four that are named here.
      const promised = ['checkPermissions', 'requestPermissions', ...own]
      const methods = [
        { name: 'addListener' },
        { name: 'removeListener' },
        ...promised.map(name => ({ name, rtype: 'promise' })),
      ]
      return name ? [{ name, methods }] : []
    })
}
