import { expect, test, vi } from 'vitest'
import type { PostOptions } from '#/api/client/api-client'

// Stands here since the app and the local service know nothing of each other.

const { declared, declare } = vi.hoisted(() => {
  const declared = new Set<string>()
  const declare = (path: string, options?: PostOptions) =>
    declared.add(options?.token === false ? `${path} without a token` : path)
  return { declared, declare }
})

vi.mock('#/api/client/endpoint', async original => ({
  ...(await original<object>()),
  question: (path: string, _request: unknown, _answer: unknown, options?: PostOptions) =>
    declare(path, options),
  save: (path: string, _r: unknown, _a: unknown, _changes: unknown, options?: PostOptions) =>
    declare(path, options),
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
