import { createServer } from 'vite'

/** Signing, sending and reading one request, with a network that answers at once. */
export async function measureRequest(phone) {
  const server = await createServer({ server: { port: 5492 }, logLevel: 'warn' })
  await server.listen()
  const page = await phone.newPage()
  await page.goto(`${server.resolvedUrls.local[0]}html/service.html`)
  const value = await page.evaluate(async () => {
    globalThis.XMLHttpRequest = class {
      upload = {}
      status = 200
      open() {}
      setRequestHeader() {}
      send() {
        const list = Array.from({ length: 10 }, (_, id) => ({ id, storename: '渝中总店' }))
        this.responseText = JSON.stringify({ code: 1, msg: '', time: 1, data: { total: 10, list } })
        queueMicrotask(() => this.onload())
      }
    }
    const { apiClient } = await import('/src/api/client/api-client.ts')
    const { companyApi } = await import('/src/api/company-api.ts')
    apiClient.setup({
      baseAddress: () => '/',
      signingKey: '0123456789abcdef',
      token: () => 'token',
      device: async () => ({}),
      logging: false,
    })
    const times = 500
    for (let warmUp = 0; warmUp < times; warmUp++) await companyApi.stores()
    const start = performance.now()
    for (let call = 0; call < times; call++) await companyApi.stores()
    return (performance.now() - start) / times
  })
  await page.context().close()
  await server.close()
  return [{ what: 'sign, send and read a request, ms', value, limit: 1 }]
}
