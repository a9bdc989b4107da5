import { expect, openHome, test } from '../support/app'
import { openModule } from '../support/common'

test('a web view without the newer functions and styles reaches a person', async ({ page }) => {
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

  // There a button does not stretch between the edges at which it stands.
  await page.addStyleTag({ content: ':where(button, input) { width: fit-content }' })
  await openModule(page, '阿姨')
  await page.getByRole('article').first().getByRole('button').first().tap()
  await expect(page.getByRole('button', { name: '返回' })).toBeVisible()

  const styles = await (await page.request.get('/assets/old-engines.css')).text()
  expect(styles.match(/.{0,80}(@layer|color-mix\().{0,80}/g)).toBeNull()
})

test('a web view that is too old says what to update', async ({ page }) => {
  await page.addInitScript('CSS.supports = () => false')
  await page.goto('/')
  await expect(page.getByText('Android System WebView')).toBeVisible()
})
