// Brings a fresh clone on a fresh machine to the point where the app starts: the packages, and
// with --browser also a Chromium for the flows, with --webkit the engine of iPhones. Does nothing
// where all of it is there.
import { execSync } from 'node:child_process'
import { existsSync, readFileSync } from 'node:fs'
import { findChromium, hasWebKit, onPath } from './browsers.mjs'

const run = command => execSync(command, { stdio: 'inherit' })
const read = file => (existsSync(file) ? readFileSync(file, 'utf8') : '')

// npm leaves a copy of what it installed, without the entry of the project itself.
function packagesAreCurrent() {
  const installed = read('node_modules/.package-lock.json')
  if (!installed) return false
  const wanted = JSON.parse(read('package-lock.json')).packages
  const present = JSON.parse(installed).packages
  return Object.entries(wanted).every(
    ([path, { version, optional }]) =>
      !path || (optional && !present[path]) || present[path]?.version === version,
  )
}

const canInstall = onPath('apt-get') && process.getuid() === 0
const install = packages =>
  run(`apt-get update -qq && DEBIAN_FRONTEND=noninteractive apt-get install -yqq ${packages}`)

if (!packagesAreCurrent()) run('npm ci --no-audit --no-fund')

if (process.argv.includes('--browser')) {
  const packages = []
  if (!findChromium()) packages.push('chromium-headless-shell')
  if (!onPath('fc-list') || !execSync('fc-list :lang=zh').length) packages.push('fonts-noto-cjk')
  if (packages.length && canInstall) {
    install(packages.join(' '))
  } else if (!findChromium()) {
    console.error('The flows need Chromium: install it, or name its file in CHROMIUM.')
    process.exit(1)
  }
}

if (process.argv.includes('--webkit') && !hasWebKit()) {
  try {
    if (canInstall) install('--no-install-recommends webkit2gtk-driver xvfb')
  } catch {
    // Not every system has them.
  }
  if (!hasWebKit()) {
    console.log('The flow in WebKit is left out: it needs webkit2gtk-driver and xvfb.')
  }
}
