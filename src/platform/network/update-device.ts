import { App } from '@capacitor/app'
import { FileTransfer } from '@capacitor/file-transfer'
import { Directory, Filesystem } from '@capacitor/filesystem'
import { FileOpener } from '@capacitor-community/file-opener'
import { launch } from '#/platform/other-apps/launcher'
import { isIos } from '#/platform/platform'

export async function openStore() {
  await launch(
    isIos
      ? `itms-apps://apps.apple.com/app/id${import.meta.env.VITE_APP_STORE_ID}`
      : `market://details?id=${(await App.getInfo()).id}`,
  )
}

export async function installPackage(url: string, onProgress: (part: number) => void) {
  const { uri } = await Filesystem.getUri({ path: 'update.apk', directory: Directory.External })
  const listener = await FileTransfer.addListener('progress', ({ bytes, contentLength }) =>
    onProgress(contentLength ? bytes / contentLength : 0),
  )
  try {
    await FileTransfer.downloadFile({ url, path: uri, progress: true })
  } finally {
    await listener.remove()
  }
  await FileOpener.open({
    filePath: uri,
    contentType: 'application/vnd.android.package-archive',
  })
}
