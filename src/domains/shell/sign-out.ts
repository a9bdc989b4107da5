import { clearPictures } from '#/common/pictures/picture-cache'
import { profileUtils } from '#/common/session/profile-utils'
import { confirm } from '#/widgets/overlays/dialogs'

export async function signOut() {
  if (!(await confirm('确认是否退出?'))) return
  clearPictures()
  profileUtils.onLogout()
}
