import { expect, test, vi } from 'vitest'
import { profileUtils } from '#/common/session/profile-utils'
import { weChatUtils } from '#/common/sharing/wechat-utils'
import { shareRoom } from './room-actions'

vi.mock('#/common/session/profile-utils', () => ({ profileUtils: { profile: {} } }))
vi.mock('#/common/sharing/wechat-utils', () => ({
  getWeChatImage: async (address: string | undefined, fallback: string) => address ?? fallback,
  weChatUtils: { shareVideoInterview: vi.fn(async () => true) },
}))

test.each([
  ['渝中总店', true, '渝中总店邀请您加入视频面试', 'https://files.example/own.png'],
  ['视频面试', false, '邀请您加入视频面试', '/statics/img/mdmshare.jpg?v1'],
  [undefined, false, '邀请您加入视频面试', '/statics/img/mdmshare.jpg?v1'],
])(
  'the invitation of store %s, own picture %s',
  async (storeName, enabledInterviewImage, title, picture) => {
    Object.assign(profileUtils.profile, {
      system: { fileUrl: 'https://files.example/' },
      company: { wxShare: { enabledInterviewImage, interviewImage: 'own.png' } },
    })
    await shareRoom({ roomId: 7, listId: 8, userCount: 0, storeName })
    expect(weChatUtils.shareVideoInterview).toHaveBeenLastCalledWith(7, 8, {
      title,
      description: title,
      thumbnail: expect.stringContaining(picture),
    })
  },
)
