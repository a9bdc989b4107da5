import { expect, test, vi } from 'vitest'
import type { MapView, Place } from '#/platform/maps/map-provider'
import { standInProvider } from '#/platform/maps/stand-in/provider'
import { PlaceSearch } from './place-search'

const center = { latitude: 29.557, longitude: 106.577 }

async function started(changes: Partial<typeof standInProvider> = {}) {
  const map = {
    center: () => center,
    moveTo: vi.fn<MapView['moveTo']>(),
    addMarker: vi.fn(),
    showMyLocation: vi.fn(),
    destroy: vi.fn(),
  }
  const search = new PlaceSearch({ ...standInProvider, ...changes })
  await search.start(map)
  const titles = () => search.places.state.rows.map(place => place.title)
  const submit = (keyword: string) => {
    search.setKeyword(keyword)
    return search.refresh()
  }
  return { search, map, titles, submit }
}

test('a late answer neither replaces a newer one nor moves the map', async () => {
  const answers: (() => void)[] = []
  const { map, titles, submit } = await started({
    searchKeyword: (...query) =>
      new Promise<Place[]>(resolve =>
        answers.unshift(() => resolve(standInProvider.searchKeyword(...query))),
      ),
  })
  const searches = [submit('洪崖洞'), submit('三峡广场')]
  for (const answer of answers) answer()
  await Promise.all(searches)
  expect(titles()).toEqual(['三峡广场'])
  expect(map.moveTo).toHaveBeenCalledOnce()
})

test('a failed search keeps the places, which go on to their second page and no further', async () => {
  const searchAround = vi.fn(standInProvider.searchAround)
  const { search, titles, submit } = await started({
    searchAround,
    searchKeyword: () => Promise.reject(new Error('offline')),
  })
  const before = titles()
  await submit('洪崖洞')
  expect(titles()).toEqual(before)

  await search.places.loadMore()
  await search.places.loadMore()
  expect(titles()).toHaveLength(40)
  expect(search.places.state.end).toBe('nothing')
  expect(searchAround.mock.calls.map(([, paging]) => paging.page)).toEqual([1, 2])
})

test('a zoom leaves what a search has found, and a drag leads away from it', async () => {
  const { search, map, titles, submit } = await started()
  await submit('洪崖洞')
  const found = map.moveTo.mock.lastCall?.[0] ?? center
  await search.onMoved({ ...found, latitude: found.latitude + 1e-6 })
  expect(titles()).toEqual(['洪崖洞'])
  await search.onMoved(center)
  expect(titles()[0]).toBe('解放碑步行街')
  expect(map.moveTo).toHaveBeenCalledOnce()
})

test('places are found also where the city is not', async () => {
  const { search, titles } = await started({ cityAt: () => Promise.reject(new Error('offline')) })
  expect(search.city).toBeUndefined()
  expect(titles()[0]).toBe('解放碑步行街')
})
