import { expect, test } from 'vitest'
import { PageStack } from './page-stack'

const names = (stack: PageStack<string>) =>
  stack.layers.filter(layer => !layer.leaving).map(layer => layer.content)

test('gives the result to whoever opened the page, also when it is closed twice', async () => {
  const stack = new PageStack<string>()
  stack.push('page', 'home')
  const picker = stack.push<number>('popup', 'picker')
  picker.close(5)
  picker.close(6)
  expect(await picker.closed).toBe(5)
  expect(names(stack)).toEqual(['home'])
})

test('back closes the top with no result, and leaves the app from the last page', async () => {
  const stack = new PageStack<string>()
  stack.push('page', 'home')
  const dialog = stack.push<boolean>('dialog', 'sure?')
  expect(stack.back()).toBe(true)
  expect(await dialog.closed).toBeUndefined()
  expect(stack.back()).toBe(false)
  expect(names(stack)).toEqual(['home'])
})

test('an overlay swallows back and closes alone, whatever stands above it', () => {
  const stack = new PageStack<string>()
  stack.push('page', 'form')
  const saving = stack.push('busy', 'saving')
  expect(stack.back()).toBe(true)
  stack.push('dialog', 'update')
  saving.close()
  expect(names(stack)).toEqual(['form', 'update'])
})

test('a page can use a press on back itself', () => {
  const stack = new PageStack<string>()
  stack.push('page', 'home')
  const page = stack.push('page', 'form')
  page.onBack = () => true
  expect(stack.back()).toBe(true)
  expect(names(stack)).toEqual(['home', 'form'])
})

test('replaces all pages, or those above one', async () => {
  const stack = new PageStack<string>()
  stack.push('page', 'home', '/home')
  const details = stack.push('page', 'details')
  stack.push('page', 'edit')
  stack.pushAndClear('orders', '/orders', '/home')
  expect(names(stack)).toEqual(['home', 'orders'])
  expect(await details.closed).toBeUndefined()

  expect(stack.backTo('/home')).toBe(true)
  expect(stack.backTo('/customers')).toBe(false)
  expect(names(stack)).toEqual(['home'])

  stack.pushAndClear('login', '/login')
  expect(names(stack)).toEqual(['login'])
})
