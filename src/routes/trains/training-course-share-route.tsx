import { useRef, useState } from 'react'
import { trainApi } from '#/api/train-api'
import { useOnOpen } from '#/base/use-on-open'
import { pushPopup } from '#/common/navigation/navigator'
import { showToast } from '#/common/navigation/toast'
import { loadPicture } from '#/common/pictures/picture-cache'
import { authorized, isSignedOut } from '#/common/session/failures'
import { closeOnceShared } from '#/common/sharing/share-outcome'
import { getWeChatImage, weChatUtils } from '#/common/sharing/wechat-utils'
import { PosterBackground } from '#/domains/promotion/poster-background'
import { getPosterImageBinary } from '#/domains/promotion/poster-image'
import { useSender } from '#/domains/promotion/sender'
import type { Course, PreshareCourseResponseContent } from '#/models/api/train/course-content'
import type { Scene } from '#/platform/other-apps/wechat'
import { LoadingView } from '#/widgets/frame/load-view'
import { useLayer } from '#/widgets/frame/use-layer'
import { BottomPanel } from '#/widgets/overlays/bottom-panel'
import { runWithOverlay } from '#/widgets/overlays/run-with-overlay'
import { LogoPanel } from '#/widgets/share/logo-panel'
import { shareLogos } from '#/widgets/share/share-logos'
import { CoursePoster } from './course-poster'

type SharedCourse = Pick<Course, 'id' | 'title' | 'thumbUrl' | 'posterImage'>

/** Offers to send a course to WeChat, as a poster or as a card of the mini-program. */
export const shareCourse = (course: SharedCourse) =>
  pushPopup(<TrainingCourseShareRoute course={course} />)

function TrainingCourseShareRoute({ course }: { course: SharedCourse }) {
  const { close } = useLayer()
  const sender = useSender()
  const poster = useRef<HTMLDivElement>(null)
  const [preshare, setPreshare] = useState<PreshareCourseResponseContent>()
  const address = course.posterImage || course.thumbUrl

  useOnOpen(() => {
    // Comes into the cache while the service is asked.
    if (address) loadPicture(address, () => {})
    authorized(trainApi.preshareCourse({ id: course.id })).then(setPreshare, error => {
      if (!isSignedOut(error)) showToast('读取课程信息失败, 请重试!')
      close()
    })
  })

  if (!preshare) {
    return (
      <BottomPanel label="分享课程" extent={200}>
        <LoadingView />
      </BottomPanel>
    )
  }

  const { miniCodeUrl, path = '' } = preshare
  const text = `${sender.nickname}邀请你一起学习${course.title ?? ''}在线视频课程`
  const card = { title: text, description: text }

  async function sharePoster(scene: Scene) {
    const picture = await getPosterImageBinary(poster.current)
    if (!picture) return
    await closeOnceShared(weChatUtils.shareBinaryImage(picture, { ...card, scene }), close)
  }

  async function shareCard() {
    const thumbnail = await runWithOverlay('加载中...', getWeChatImage(course.thumbUrl))
    await closeOnceShared(weChatUtils.shareTrainingCourse(path, { ...card, thumbnail }), close)
  }

  const { session, timeline } = shareLogos
  return (
    <LogoPanel
      label="分享课程"
      title={
        <div className="my-3 flex h-100">
          <PosterBackground address={address} failureText="海报图片加载失败!">
            {background => (
              <CoursePoster
                ref={poster}
                background={background}
                code={miniCodeUrl}
                sender={sender}
              />
            )}
          </PosterBackground>
        </div>
      }
      cells={[
        {
          caption: '分享海报到\n微信',
          logo: session,
          band: '海报',
          onPressed: () => sharePoster('session'),
        },
        {
          caption: '分享海报到\n朋友圈',
          logo: timeline,
          band: '海报',
          onPressed: () => sharePoster('timeline'),
        },
        { caption: '分享链接到\n微信', logo: session, band: '链接', onPressed: shareCard },
      ]}
    />
  )
}
