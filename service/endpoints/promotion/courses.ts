/*
 * Serves the course catalogue: categories, a paged list, the detail of a course with its lessons,
 * a single lesson and the mini program code for sharing. The stored courses are only read;
 * listedCourse and listedSection reshape them into the fields sent, and the detail handlers add
 * HTML put together from the titles and topics.
 */
import { find } from '../../base/rows'
import { courses, courseTypes } from '../../data/promotion/courses'
import type { Endpoints, Session } from '../../endpoint'
import type { CategoryPage } from './category-page'
import { pageOf } from './category-page'

type Course = (typeof courses)[number]

/**
 * The test for the last course relies on ids running from 1 to the number of courses: among 10,
 * only id 10 gets an empty posterimage. Ids also name the picture files, so a new course needs
 * matching files.
 */
const listedCourse = (
  { id, title, subtitle, price, before, sections }: Course,
  { file }: Session,
) => ({
  id,
  title,
  subtitle,
  classorimoney: before,
  classmoney: price,
  classcostmoney: price / 2,
  classcount: sections.length,
  thumburl: file(`covers/${id}.svg`),
  // The last one is shared with its cover.
  posterimage: id === courses.length ? '' : file(`invitations/${id}.svg`),
  sortid: id,
})

const listedSection = (
  { id, title, isFree, picture }: Course['sections'][number],
  { file }: Session,
) => ({
  id,
  title,
  duration: '00:16',
  thumburl: file(picture),
  freetype: Number(isFree),
})

const courseOf = (id: number) => find(courses, course => course.id === id, '课程不存在或已下架')

/**
 * Joins with an empty string because an array placed in a template would put commas between the
 * items.
 */
const items = (texts: string[]) => texts.map(text => `<li>${text}</li>`).join('')

export const endpoints: Endpoints<Session> = {
  'study/typelist': () => ({ list: courseTypes }),

  'study/index': (request: CategoryPage, session) =>
    pageOf(courses, request, course => listedCourse(course, session)),

  'study/detail': ({ id }: { id: number }, session) => {
    const course = courseOf(id)
    return {
      ...listedCourse(course, session),
      content: `<p>《${course.title}》：${course.subtitle}。由一线资深老师边做边讲，手机上随时可看，看完就能照着做。</p>
        <h3>你将学到</h3><ol>${items(course.sections.map(({ topic }) => topic))}</ol>
        <h3>适合谁学</h3><ul>${items(['准备入行的新人', '想多接一类订单的在岗阿姨', '想把家人照顾得更好的你'])}</ul>`,
      classlist: course.sections.map(section => listedSection(section, session)),
    }
  },

  'study/classdetail': ({ id }: { id: number }, session) => {
    // The request carries only the section's id and not its course, so section ids must be unique
    // across all courses; otherwise the first match would be shown.
    const section = find(
      courses.flatMap(({ sections }) => sections),
      section => section.id === id,
    )
    return {
      ...listedSection(section, session),
      url: session.file('videos/lesson.mp4'),
      content: `<p>这一课讲<b>${section.topic}</b>。先把视频完整看一遍，再跟着练习。</p>
        <h3>每次都要做到</h3><ol>${items(['问清客户的习惯和要求', '洗净双手，备齐用品', '按步骤操作，安全第一', '物品归位，请客户确认'])}</ol>`,
    }
  },

  'study/studyminicode': ({ id }: { id: number }, { file, user }) => ({
    minicodeurl: file(`codes/course-${courseOf(id).id}.svg`),
    path: `/pages/course/detail?id=${id}&from=${user.unicode}`,
  }),
}
