import { expect, openHome, test } from '../support/app'

test('a web view without the newer functions and styles reaches home', async ({ page }) => {
  await page.route(/\/assets\/(?!old-engines).*\.css$/, route =>
    route.fulfill({ contentType: 'text/css', body: '' }),
  )
  await page.addInitScript(`
    for (const name of ['at', 'findLast', 'findLastIndex', 'toReversed', 'toSorted', 'toSpliced', 'with'])
      delete Array.prototype[name]
    delete Object.hasOwn
    CSS.supports = (_, value) => !value.includes('color-mix')`)
  await openHome(page)
  await expect(page.getByRole('navigation')).toBeInViewport({ ratio: 1 })

  const styles = await (await page.request.get('/assets/old-engines.css')).text()
  expect(styles.match(/.{0,80}(@layer|color-mix\().{0,80}/g)).toBeNull()
})

test('a web view that is too old says what to update', async ({ page }) => {
  await page.addInitScript('CSS.supports = () => false')
  await page.goto('/')
  await expect(page.getByText('Android System WebView')).toBeVisible()
})
