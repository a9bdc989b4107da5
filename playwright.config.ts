import { defineConfig } from '@playwright/test'
import { findChromium } from './scripts/browsers.mjs'

// That of the users. The local service takes it from here, the browser from below.
const timezoneId = 'Asia/Shanghai'
process.env.TZ = timezoneId

export default defineConfig({
  testDir: 'flows',
  fullyParallel: true,
  workers: '75%',
  // For what hangs: on a busy machine a long flow takes minutes.
  timeout: 180_000,
  expect: { timeout: 10_000 },
  reporter: 'list',
  use: {
    launchOptions: { executablePath: findChromium() },
    viewport: { width: 375, height: 667 },
    hasTouch: true,
    isMobile: true,
    locale: 'zh-CN',
    timezoneId,
    // On the map this is the middle of the demonstration city.
    geolocation: { latitude: 29.5599, longitude: 106.5733 },
    permissions: ['geolocation'],
    // A page that still slides in would be scrolled to reach what is on it.
    contextOptions: { reducedMotion: 'reduce' },
    screenshot: 'only-on-failure',
  },
})
