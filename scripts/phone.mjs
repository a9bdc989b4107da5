// Makes the projects that Android Studio and Xcode build, each time anew from the settings.
import { execSync } from 'node:child_process'
import { readFileSync, rmSync, writeFileSync } from 'node:fs'
import { loadEnv } from 'vite'
import { completeAndroid } from './phone/android.mjs'
import { completeIos } from './phone/ios.mjs'

const env = loadEnv('release', process.cwd())
const isDebug = env.VITE_DEBUG_BUILD === '1'

const hosts = isDebug
  ? ['VITE_API_PRODUCTION', 'VITE_API_DEVELOPMENT', 'VITE_WEB_DEBUG']
  : ['VITE_API_PRODUCTION', 'VITE_API_TEST', 'VITE_WEB_RELEASE']
// A debug build sends its files without TLS.
const usesPlainHttp = isDebug || env.VITE_PLAIN_HTTP === '1'
const whole = usesPlainHttp ? /^https?:\/\// : /^https:\/\//
stopAt(
  hosts.filter(name => !whole.test(env[name])),
  usesPlainHttp ? 'whole addresses' : 'whole addresses with https, or VITE_PLAIN_HTTP=1',
)
const dispensable = env.VITE_PHONE_WITHOUT.split(',')
stopAt(
  ['VITE_WECHAT_APP_ID', 'VITE_WECHAT_UNIVERSAL_LINK', 'VITE_PUSH_KEY'].filter(
    name => !env[name] && !dispensable.includes(name),
  ),
  'its keys, or their names in VITE_PHONE_WITHOUT',
)

function stopAt(missing, need) {
  if (!missing.length) return
  console.error(`A phone needs ${need}: set ${missing.join(', ')} in .env.release.local.`)
  process.exit(1)
}

const app = {
  id: env.VITE_APP_ID,
  name: env.VITE_PRODUCT_NAME,
  version: JSON.parse(readFileSync('package.json', 'utf8')).version,
  build: env.VITE_BUILD_NUMBER,
  weChatId: env.VITE_WECHAT_APP_ID,
  universalLink: env.VITE_WECHAT_UNIVERSAL_LINK,
  pushKey: env.VITE_PUSH_KEY,
  team: env.VITE_APPLE_TEAM,
  isDebug,
  usesPlainHttp,
}

const config = {
  appId: app.id,
  appName: app.name,
  webDir: 'dist',
  // The wrapper's log would hold every request, with passwords and the token.
  loggingBehavior: 'none',
  android: { allowMixedContent: usesPlainHttp },
  plugins: {
    JPush: {
      appKey: env.VITE_PUSH_KEY,
      channel: 'developer-default',
      isProduction: !isDebug,
      debugMode: isDebug,
    },
  },
}

const run = command => execSync(command, { stdio: 'inherit' })

/** The wrapper's command line refuses Node 20. */
const node = Number.parseInt(process.versions.node, 10) >= 22 ? 'node' : 'npx --yes node@22'
const capacitor = command => run(`${node} node_modules/@capacitor/cli/bin/capacitor ${command}`)

run('npx vite build --mode release --logLevel warn')
writeFileSync('capacitor.config.json', JSON.stringify(config, null, 2))
for (const [platform, complete] of Object.entries({ android: completeAndroid, ios: completeIos })) {
  rmSync(platform, { recursive: true, force: true })
  // Also syncs: the built app and the plugins are then in it.
  capacitor(`add ${platform}`)
  complete(app)
}
console.log('Open android/ in Android Studio, ios/App/App.xcodeproj in Xcode.')
