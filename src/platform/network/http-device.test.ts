import { expect, test, vi } from 'vitest'
import { sendFromDevice } from './http-device'

const request = vi.hoisted(() => vi.fn())
vi.mock('@capacitor/core', () => ({ CapacitorHttp: { request } }))

test.each([
  ['UnknownHostException', 'Unable to resolve host', true],
  ['ConnectException', 'Failed to connect', true],
  ['SocketTimeoutException', 'failed to connect to /10.0.0.1 after 5000ms', true],
  ['SocketTimeoutException', 'timeout', false],
  ['SocketException', 'Connection reset', false],
  ['ConnectionShutdownException', '', false],
  [undefined, '网络连接已中断。', false],
])('after %s "%s" the request has certainly not arrived: %j', async (code, message, isUndone) => {
  request.mockRejectedValueOnce({ code, message })
  const call = sendFromDevice({ address: 'https://service.example/', headers: {}, body: '{}' })
  await expect(call).rejects.toMatchObject({ isUndone })
})
