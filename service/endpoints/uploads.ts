import type { Endpoints, Session } from '../endpoint'
import { uploadPermit } from '../files/object-store'

export const endpoints: Endpoints<Session> = {
  'common/uploadsign': (_, { origin }) => ({
    ...uploadPermit(),
    bucket: 'media',
    // A whole address: a phone in the same network could not resolve "media.<this machine>".
    host: `${origin}/store/`,
    callbackUrl: '',
  }),
}
