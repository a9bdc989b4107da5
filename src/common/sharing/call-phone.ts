import { launch } from '#/platform/other-apps/launcher'
import { copyText } from './copy-text'

/** Opens the dialler, or copies the number where there is none. */
export async function callPhone(mobile: string | undefined) {
  if (!mobile || (await launch(`tel:${mobile}`))) return
  await copyText(mobile, '拨号失败，手机号已复制，请手动拨号!')
}
