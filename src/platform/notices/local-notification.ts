import { isNative } from '#/platform/platform'
import { standIn } from '#/platform/stand-in'

interface LocalNotification {
  /** It replaces an earlier one with the same number. */
  id: number
  title: string
  content: string
  /** Those with the same number are shown together. */
  buildId: number
}

/** Shows at once what a push message would. */
export async function sendLocalNotification({ id, title, content, buildId }: LocalNotification) {
  if (!isNative) return standIn({ app: '通知栏', action: '显示通知', title, text: content })
  const { LocalNotifications } = await import('@capacitor/local-notifications')
  const group = String(buildId)
  await LocalNotifications.schedule({
    notifications: [
      {
        id,
        title,
        body: content,
        group,
        threadIdentifier: group,
        badge: 0,
        // Android would first ask whether the app may set alarms.
        isExactNotification: false,
      },
    ],
  })
}
