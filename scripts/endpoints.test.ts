import { expect, test, vi } from 'vitest'
import type { EndpointOptions } from '#/api/client/endpoint'

// Stands here since the app and the local service know nothing of each other.

const declared = vi.hoisted(() => new Set<string>())

vi.mock('#/api/client/endpoint', async original => ({
  ...(await original<object>()),
  endpoint(path: string, _request: unknown, _answer: unknown, options?: EndpointOptions) {
    declared.add(options?.token === false ? `${path} without a token` : path)
  },
}))

import.meta.glob('../src/api/**/*-api.ts', { eager: true })

const files = import.meta.glob<{ endpoints?: object; openEndpoints?: object }>(
  ['../service/endpoints/**/*.ts', '!**/*.test.ts'],
  { eager: true },
)

test('the local service answers what the app can ask, and nothing else', () => {
  const answered = Object.values(files).flatMap(({ endpoints = {}, openEndpoints = {} }) => [
    ...Object.keys(endpoints),
    ...Object.keys(openEndpoints).map(path => `${path} without a token`),
  ])
  expect(answered.sort()).toEqual([...declared].sort())
})
