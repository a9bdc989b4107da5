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
import { NoContent, question } from './client/endpoint'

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
  preshareCourse: question(
    'study/studyminicode',
    CourseRequestContent,
    PreshareCourseResponseContent,
  ),
}
