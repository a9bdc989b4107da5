import type { RouteTable } from '#/common/navigation/route-types'
import type { Opening } from '#/models/api/interview/room-content'

declare module '#/common/navigation/route-types' {
  interface Routes {
    '/interviews': Route
    '/interviews/room': Route
    '/interviews/meeting': Route<Opening>
  }
}

export const routes = {
  '/interviews': () => import('./interviews-route').then(m => m.InterviewsRoute),
  '/interviews/room': () => import('./interview-room-route').then(m => m.InterviewRoomRoute),
  '/interviews/meeting': () => import('./meeting-details-route').then(m => m.MeetingDetailsRoute),
} satisfies Partial<RouteTable>
