import { ScreenOrientation } from '@capacitor/screen-orientation'

export async function stayUpright() {
  // Tablets refuse it.
  await ScreenOrientation.lock({ orientation: 'portrait' }).catch(() => {})
}
