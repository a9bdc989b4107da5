import {
  integer,
  list,
  named,
  real,
  record,
  required,
  text,
  type ValueOf,
  withDefault,
} from '#/base/records/record'

const course = {
  id: required(integer),
  title: text,
  subtitle: text,
  /** Before the discount, in yuan like the other two. */
  originalPrice: named('classorimoney', real),
  /** Nothing above 0 means free. */
  price: named('classmoney', real),
  costPrice: named('classcostmoney', real),
  sectionCount: named('classcount', withDefault(integer, 0)),
  thumbUrl: named('thumburl', text),
  /** The background of the poster that it is shared with. */
  posterImage: named('posterimage', text),
}

const Course = record({ ...course, sortId: named('sortid', withDefault(integer, 0)) })
export type Course = ValueOf<typeof Course>

export const CourseListResponseContent = record({ total: integer, list: required(list(Course)) })

const section = {
  title: text,
  duration: text,
  thumbUrl: named('thumburl', text),
  /** 1 is free, all else is charged for. */
  freeType: named('freetype', integer),
}

const CourseCatalog = record({ id: required(integer), ...section })
export type CourseCatalog = ValueOf<typeof CourseCatalog>

/** Names a course, or a section of one. */
export const CourseRequestContent = record({ id: integer })

export const CourseDetailsResponseContent = record({
  ...course,
  /** HTML. */
  content: text,
  sections: named('classlist', required(list(CourseCatalog))),
})
export type CourseDetailsResponseContent = ValueOf<typeof CourseDetailsResponseContent>

export const SectionDetailsResponseContent = record({
  id: integer,
  ...section,
  /** Of its video. */
  url: text,
  /** HTML. */
  content: text,
})

export const PreshareCourseResponseContent = record({
  /** A picture of the code that opens the course in the mini-program. */
  miniCodeUrl: named('minicodeurl', text),
  /** The course's page there. */
  path: text,
})
export type PreshareCourseResponseContent = ValueOf<typeof PreshareCourseResponseContent>
