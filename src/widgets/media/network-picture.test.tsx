// @vitest-environment happy-dom
import { fireEvent, render, screen } from '@testing-library/react'
import { expect, test, vi } from 'vitest'
import { InSight } from '#/common/navigation/in-sight'
import { NetworkPicture } from './network-picture'

test('a tap on a picture that failed loads it again, and does not open the row around it', () => {
  const open = vi.fn()
  const { container } = render(
    // biome-ignore lint/a11y: stands for any row
    <div onClick={open}>
      <NetworkPicture address="http://localhost/a.jpg" className="size-16" />
    </div>,
  )
  // Asked anew each time, because the failure takes the `img` out of the page and the reload puts
  // another one there.
  const picture = () => container.querySelector('img')
  expect(picture()?.src).toBe('http://localhost/a.jpg')

  fireEvent.error(picture() as HTMLImageElement)
  expect(picture()).toBeNull()
  // The click raises `attempt` from 0 to 1, which changes the key of `Loader`, so a fresh one
  // starts without the failure notice.
  fireEvent.click(screen.getByRole('button', { name: '重新加载' }))
  expect(picture()?.src).toBe('http://localhost/a.jpg')
  expect(open).not.toHaveBeenCalled()
})

test('a picture that a page covers leaves the line to what is in front until it is back', () => {
  const picture = (isInSight: boolean) => (
    <InSight value={isInSight}>
      <NetworkPicture address="http://localhost/a.jpg" className="size-16" />
    </InSight>
  )
  const { container, rerender } = render(picture(false))
  // Out of sight, the effect returns before it calls `loadPicture`.
  expect(container.querySelector('img')?.src).toBe('')
  // Address and attempt stay the same, so this `Loader` is kept, and only its effect runs again.
  rerender(picture(true))
  expect(container.querySelector('img')?.src).toBe('http://localhost/a.jpg')
})
