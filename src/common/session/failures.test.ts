import { expect, test } from 'vitest'
import { ApiException } from '#/api/client/api-exceptions'
import { authorized } from './failures'
import { profileUtils } from './profile-utils'

test('a token that is refused late does not end the sign-in that came after it', async () => {
  profileUtils.profile.token = 'old'
  const late = authorized(Promise.reject(new ApiException(401, '登录已失效')))
  profileUtils.profile.token = 'new'
  await expect(late).rejects.toThrow('登录已失效')
  expect(profileUtils.profile.token).toBe('new')
})
