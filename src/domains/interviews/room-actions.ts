import { showToast } from '#/common/navigation/toast'
import { webAddress } from '#/common/navigation/web-address'
import { profileNotifier } from '#/common/session/profile-change-notifier'
import { getWeChatImage, weChatUtils } from '#/common/sharing/wechat-utils'
import { storedAddress } from '#/common/uploads/stored-address'
import type { Room } from '#/models/api/interview/room-content'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'

/** Sends a card to a WeChat chat, with which an auntie or a customer gets into the room. */
export async function shareRoom({ roomId, listId, storeName = '' }: Room) {
  // The service gives this as the store's name where a room has no store.
  const title = `${storeName === '视频面试' ? '' : storeName}邀请您加入视频面试`
  const picture = getWeChatImage(ownPicture(), webAddress('/statics/img/mdmshare.jpg?v1'))
  const thumbnail = await runWithOverlay('加载中...', picture)
  const card = { title, description: title, thumbnail }
  if (!(await weChatUtils.shareVideoInterview(roomId, listId, card))) {
    showToast('邀请失败, 请查看帮助信息!')
  }
}

export async function enterRoom({ roomId, listId, masterSign = '' }: Room) {
  if (!(await weChatUtils.launchVideoInterview(roomId, listId, masterSign))) {
    showToast('进入面试房间失败, 请查看帮助信息!')
  }
}

function ownPicture() {
  const { enabledInterviewImage, interviewImage } = profileNotifier.company?.wxShare ?? {}
  return enabledInterviewImage ? storedAddress(interviewImage) : undefined
}
