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
import { endpoint, NoContent } from './client/endpoint'

/** The online courses that an agency recommends. */
export const trainApi = {
  types: endpoint('study/typelist', NoContent, TypeListResponseContent),
  courses: endpoint('study/index', CategoryPageRequestContent, CourseListResponseContent),
  courseDetails: endpoint('study/detail', CourseRequestContent, CourseDetailsResponseContent),
  sectionDetails: endpoint(
    'study/classdetail',
    CourseRequestContent,
    SectionDetailsResponseContent,
  ),
  preshareCourse: endpoint(
    'study/studyminicode',
    CourseRequestContent,
    PreshareCourseResponseContent,
  ),
}
