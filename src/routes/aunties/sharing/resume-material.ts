import { auntieApi } from '#/api/auntie-api'
import { httpAddress } from '#/base/http-address'
import { withQuery } from '#/common/navigation/web-address'
import { getWeChatImage } from '#/common/sharing/wechat-utils'
import { resumeAddress } from '#/routes/aunties/resume-address'
import home from '#/widgets/share/home.png'
import { loadCardData } from './card-data'

/** Asks until it has had an answer, and from then on gives that. */
function kept<T extends string | object>(load: () => Promise<T>) {
  let answer: T | undefined
  return async () => {
    answer ??= await load()
    return answer
  }
}

/** What one sheet can send. Nothing is loaded before it is needed, and all has the same link. */
export function resumeMaterial(unicode: string) {
  const link = kept(async () => {
    const { historyId = '' } = await auntieApi.createSnapshot({ unicode })
    return withQuery(resumeAddress(unicode), `historyid=${historyId}`)
  })

  const message = kept(async () => {
    const url = await link()
    const details = await auntieApi.simpleDetails({ unicode })
    return {
      url,
      title: details.shareTitle,
      description: details.shareContent,
      thumbnail: await getWeChatImage(httpAddress(details.avatar) ?? details.avatarShow, home),
      introduction: details.shareIntroduction,
    }
  })

  const card = kept(async () => ({ snapshotUrl: await link(), data: await loadCardData(unicode) }))

  return { message, card }
}
