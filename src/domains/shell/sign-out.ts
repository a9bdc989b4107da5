import { profileUtils } from '#/common/session/profile-utils'
import { uploadQueue } from '#/common/uploads/upload-queue'
import { confirm } from '#/widgets/overlays/dialogs'

export async function signOut() {
  const message = uploadQueue.isBusy ? '还有照片正在上传，退出后将不再上传' : undefined
  if (await confirm('确认是否退出?', { message })) profileUtils.onLogout()
}
