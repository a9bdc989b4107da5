import { expect, test, vi } from 'vitest'
import type { PostOptions } from '#/api/client/api-client'
import type { Kind } from '#/base/records/record'

// Stands here since the app and the local service know nothing of each other.

type Members = Record<string, Shape>
type Shape = Kind<unknown> & { members?: Members; item?: Shape }

const { declared, declare } = vi.hoisted(() => {
  const declared = new Map<string, { request: Shape; answer: Shape; isOpen: boolean }>()
  const declare = (path: string, request: Shape, answer: Shape, options?: PostOptions) =>
    declared.set(path, { request, answer, isOpen: options?.token === false })
  return { declared, declare }
})

vi.mock('#/api/client/endpoint', async original => {
  const actual = await original<typeof import('#/api/client/endpoint')>()
  return {
    ...actual,
    question: declare,
    slowQuestion: declare,
    save: (path: string, request: Shape, answer: Shape, _changes: unknown, options?: PostOptions) =>
      declare(path, request, answer, options),
    // Some paths also have a `save`, which may read the answer.
    setting: (path: string, request: Shape) =>
      declared.has(path) || declare(path, request, actual.NoContent),
  }
})

// The real ones keep to themselves what they are made of.
vi.mock('#/base/records/record', async original => {
  const actual = await original<typeof import('#/base/records/record')>()
  return {
    ...actual,
    record: (members: never) => ({ ...actual.record(members), members }),
    list: (item: Shape) => ({ ...actual.list(item), item }),
  }
})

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
  const asked = [...declared].map(([path, { isOpen }]) =>
    isOpen ? `${path} without a token` : path,
  )
  expect(answered.sort()).toEqual(asked.sort())
})

/** Of use to the central service alone. */
const unheeded = [
  'ai/ocr < type',
  'ai/ocr < imagetype',
  'baseinfo/taglist < type',
  'baseinfo/tagadd < type',
  'baseinfo/sourcelist < type',
  'baseinfo/sourceadd < type',
  'credit/checkcard < usertype',
  'credit/checkcard < inquiretype',
  'user/register < sourcefrom',
  'user/register < recommend',
  'user/register < provinceid',
  'user/register < cityid',
  'user/register < areaid',
  'user/register < geolng',
  'user/register < geolat',
]

/** Each record in requests ("<") or answers (">"), with the places where it travels. */
function recordsIn(direction: '<' | '>') {
  const places = new Map<Members, string[]>()
  function visit({ members, item }: Shape, place: string) {
    if (item) visit(item, place)
    if (!members) return
    places.set(members, [...(places.get(members) ?? []), place])
    for (const [name, kind] of Object.entries(members)) visit(kind, `${place}${kind.key ?? name}.`)
  }
  for (const [path, { request, answer }] of declared) {
    visit(direction === '<' ? request : answer, `${path} ${direction} `)
  }
  return [...places].map(([members, places]) => ({
    keys: Object.entries(members).map(([name, kind]) => kind.key ?? name),
    places,
  }))
}

/** The keys that are unknown in every place of their record, each named by the first of these. */
function strangers(direction: '<' | '>', isKnown: (place: string, key: string) => boolean) {
  return recordsIn(direction).flatMap(({ keys, places }) =>
    keys
      .filter(key => !places.some(place => isKnown(place, key)))
      .map(key => `${places[0]}${key}`)
      .filter(key => !unheeded.includes(key)),
  )
}

// Of a line that was copied and kept its key, one member would take the value of the other.
test('no two members of a record share a key', () => {
  const shared = [...recordsIn('<'), ...recordsIn('>')].flatMap(({ keys, places }) =>
    keys.filter((key, at) => keys.indexOf(key) < at).map(key => `${places[0]}${key}`),
  )
  expect(shared).toEqual([])
})

const sources = import.meta.glob<string>('../service/**/*.ts', {
  eager: true,
  query: '?raw',
  import: 'default',
})

// A misspelt one would be sent into the void, or read as absent for ever.
test('each key of a record is a word of the local service', () => {
  const words = new Set(Object.values(sources).join('\n').match(/\w+/g))
  const isWord = (_place: string, key: string) => words.has(key)
  expect([...strangers('<', isWord), ...strangers('>', isWord)]).toEqual([])
})

const notes = import.meta.glob<string[]>('../test-results/travelled-keys-*.json', {
  eager: true,
  import: 'default',
})

// Comes last in `npm test`, since it takes what all flows together have noted.
test.runIf(import.meta.env.MODE === 'flows')(
  'the local service has read or sent each key where the app expects it',
  () => {
    const travelled = new Set(Object.values(notes).flat())
    // Who takes a whole object takes all that lies in it.
    const whole = [...travelled].flatMap(key => (key.endsWith('*') ? key.slice(0, -1) : []))
    const isRead = (place: string, key: string) =>
      travelled.has(place + key) || whole.some(taken => place.startsWith(taken))
    const isSent = (place: string, key: string) => travelled.has(place + key)
    expect([...strangers('<', isRead), ...strangers('>', isSent)]).toEqual([])
  },
)
