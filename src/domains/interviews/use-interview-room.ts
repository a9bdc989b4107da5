import { interviewApi } from '#/api/interview-api'
import { type Loaded, useLoad } from '#/common/loading/use-load'
import type { Room } from '#/models/api/interview/room-content'

async function loadOpenRoom() {
  const room = await interviewApi.loadRoom()
  return room.roomId > 0 ? room : undefined
}

/** The user's open video room. As long as none could be loaded, there counts to be none. */
export function useInterviewRoom(): Loaded<Room | undefined> {
  // Nothing polls who is in it: that is renewed along with the interviews that stand beside it.
  const loaded = useLoad({ load: loadOpenRoom, on: ['interviewRoom', 'interviews'] })
  return loaded.state === 'failed' ? { ...loaded, state: 'ready', data: undefined } : loaded
}
