import { trainApi } from '#/api/train-api'
import { pushPage } from '#/common/navigation/navigator'
import { CategoryScreen } from '#/domains/promotion/category-screen'
import type { Course } from '#/models/api/train/course-content'
import { DangerButton } from '#/widgets/controls/buttons'
import { Card, CardTap } from '#/widgets/frame/card'
import { NetworkPicture } from '#/widgets/media/network-picture'
import { TrainingCourseDetailsRoute } from './training-course-details-route'
import { shareCourse } from './training-course-share-route'

/** The online courses, to watch and to recommend. */
export function TrainsRoute() {
  return (
    <CategoryScreen<Course>
      title="在线培训"
      loadTypes={trainApi.types}
      loadPage={trainApi.courses}
      keyOf={({ id }) => id}
    >
      {course => <CourseItem course={course} />}
    </CategoryScreen>
  )
}

function CourseItem({ course }: { course: Course }) {
  const { id, title, subtitle, sectionCount, thumbUrl } = course
  return (
    <Card className="relative flex items-center gap-2">
      <CardTap label={title} onPressed={() => pushPage(<TrainingCourseDetailsRoute id={id} />)} />
      <NetworkPicture address={thumbUrl} className="pointer-events-none h-21 w-30 rounded-md" />
      <div className="flex min-w-0 flex-1 flex-col gap-0.5">
        <p className="line-clamp-2 font-medium text-base">{title}</p>
        <p className="truncate text-hint">{subtitle}</p>
        <div className="flex items-center justify-between pt-1">
          <span className="whitespace-nowrap text-success">{sectionCount}课时</span>
          <DangerButton isRound size="compact" onPressed={() => shareCourse(course)}>
            推广招生<span className="sr-only">：{title}</span>
          </DangerButton>
        </div>
      </div>
    </Card>
  )
}
