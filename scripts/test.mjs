// Everything that has to hold before a change lands, in the order in which it is quickest to fail.
import { execSync } from 'node:child_process'

const steps = [
  'biome ci --error-on-warnings',
  'tsc',
  'knip',
  'vitest run',
  'vite build --logLevel warn',
  'playwright test',
  'vitest run --mode flows scripts/endpoints',
]

for (const step of steps) {
  console.log(`\n> ${step}`)
  try {
    execSync(`npx ${step}`, { stdio: 'inherit' })
  } catch {
    process.exit(1)
  }
}
