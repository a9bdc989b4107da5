import { showDialog } from '#/widgets/overlays/dialogs'

/** A browser does not ask twice for a script that failed: only a new start does. */
export async function offerRestart() {
  do {
    await showDialog('页面加载失败', '请检查网络后重试', [{ text: '重试', result: true }])
  } while (!navigator.onLine)
  location.reload()
}
