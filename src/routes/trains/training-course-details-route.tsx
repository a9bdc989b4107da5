import { useState } from 'react'
import { trainApi } from '#/api/train-api'
import { toStringAsGood } from '#/base/numbers'
import { useLoad } from '#/common/loading/use-load'
import { pushPage } from '#/common/navigation/navigator'
import type { CourseCatalog, CourseDetailsResponseContent } from '#/models/api/train/course-content'
import { AppBar } from '#/widgets/frame/app-bar'
import { BottomButton } from '#/widgets/frame/bottom-button'
import { CardTap } from '#/widgets/frame/card'
import { Screen } from '#/widgets/frame/screen'
import { TabBar } from '#/widgets/frame/tab-bar'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { NetworkPicture } from '#/widgets/media/network-picture'
import { HtmlView } from '#/widgets/web/html-view'
import PlayCircle from '~icons/ph/play-circle'
import { shareCourse } from './training-course-share-route'
import { TrainingSectionDetailsRoute } from './training-section-details-route'

/** A course with its price, its sections and its introduction. */
export function TrainingCourseDetailsRoute({ id }: { id: number }) {
  const loaded = useLoad({ load: trainApi.courseDetails, query: { id } })
  const { data } = loaded
  const [tab, setTab] = useState(0)
  return (
    <Screen
      className="bg-card"
      header={<AppBar centerTitle title="在线培训" />}
      footer={data && <BottomButton onPressed={() => shareCourse(data)}>分享</BottomButton>}
    >
      <ReloadableView loaded={loaded}>
        {course => (
          <div>
            <div className="flex">
              <NetworkPicture address={course.thumbUrl} className="aspect-video w-full" />
            </div>
            <div className="sticky top-0 z-1 bg-card">
              <div className="flex flex-col gap-1 border-line border-b p-3">
                <h2 className="line-clamp-2 font-medium text-lg">{course.title}</h2>
                {course.subtitle && <p className="line-clamp-2 text-hint">{course.subtitle}</p>}
                <CoursePrices course={course} />
              </div>
              <TabBar
                titles={[`目录(${course.sectionCount}课时)`, '课程介绍']}
                index={tab}
                onSelect={setTab}
              />
            </div>
            <ul hidden={tab !== 0} className="divide-y divide-line">
              {course.sections.map(section => (
                <CourseCatalogItem key={section.id} section={section} />
              ))}
            </ul>
            <div hidden={tab !== 1} className="p-3">
              <HtmlView html={course.content ?? ''} />
            </div>
          </div>
        )}
      </ReloadableView>
    </Screen>
  )
}

function CoursePrices({ course }: { course: CourseDetailsResponseContent }) {
  const { price, originalPrice: before = 0 } = course
  // A price that is not known is not "free".
  if (price === undefined) return null
  return (
    <p className="flex items-baseline gap-2">
      <span className={`font-medium text-lg ${price > 0 ? 'text-danger' : 'text-success'}`}>
        {price > 0 ? `${toStringAsGood(price, 2)}元` : '免费'}
      </span>
      {price < before && <s className="text-hint">原价{toStringAsGood(before, 2)}元</s>}
    </p>
  )
}

function CourseCatalogItem({ section }: { section: CourseCatalog }) {
  const { id, title, duration, thumbUrl, freeType } = section
  const isFree = freeType === 1
  return (
    <li className="relative flex items-center gap-3 p-3">
      <CardTap label={title} onPressed={() => pushPage(<TrainingSectionDetailsRoute id={id} />)} />
      <NetworkPicture
        address={thumbUrl}
        className="pointer-events-none aspect-video w-30 rounded-md"
      >
        <span className="absolute inset-0 flex items-center justify-center bg-black/20 text-white">
          <PlayCircle className="size-9" />
        </span>
        <span className="absolute top-0 left-0 flex overflow-clip rounded-br-md bg-card text-xs">
          <span
            className={`px-1.5 ${isFree ? 'bg-success/10 text-success' : 'bg-danger/10 text-danger'}`}
          >
            {isFree ? '免费' : '收费'}
          </span>
        </span>
      </NetworkPicture>
      <div className="flex min-w-0 flex-1 flex-col gap-1">
        <p className="line-clamp-2 text-base">{title}</p>
        <p className="text-hint">{duration}</p>
      </div>
    </li>
  )
}
