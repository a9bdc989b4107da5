import {
  CategoryPageRequestContent,
  TypeListResponseContent,
} from '#/models/api/common/category-content'
import {
  CourseDetailsResponseContent,
  CourseListResponseContent,
  CourseRequestContent,
  PreshareCourseResponseContent,
  SectionDetailsResponseContent,
} from '#/models/api/train/course-content'
import { NoContent, question, slowQuestion } from './client/endpoint'

/** The online courses that an agency recommends. */
export const trainApi = {
  types: question('study/typelist', NoContent, TypeListResponseContent),
  courses: question('study/index', CategoryPageRequestContent, CourseListResponseContent),
  courseDetails: question('study/detail', CourseRequestContent, CourseDetailsResponseContent),
  sectionDetails: question(
    'study/classdetail',
    CourseRequestContent,
    SectionDetailsResponseContent,
  ),
  /** Has WeChat draw a code. */
  preshareCourse: slowQuestion(
    'study/studyminicode',
    CourseRequestContent,
    PreshareCourseResponseContent,
  ),
}
