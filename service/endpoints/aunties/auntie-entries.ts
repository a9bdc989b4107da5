/*
 * Serves the lists attached to an auntie's record: work, training, family and photos. One factory,
 * saveEntry, makes the save handlers of the first three, which differ only in the list they edit.
 * Entries and the photo order are changed in place on the auntie's own arrays, while adding or
 * deleting a photo hands a new array to changeAuntie.
 */
import { nextNumber } from '../../base/memory'
import { masked } from '../../base/mobile'
import { paged } from '../../base/paging'
import { find, moveBeside, remove } from '../../base/rows'
import type { Experience, FamilyMember } from '../../data/aunties/auntie-background'
import { changeAuntie } from '../../data/aunties/auntie-changes'
import { auntieOf } from '../../data/aunties/aunties'
import type { ByCode, Endpoints, Session } from '../../endpoint'

const listNames = { work: '工作经历', training: '培训经历', family: '家庭成员' }

/** Adds, overwrites or, with `status` 0, removes an entry. The answer is its bare id. */
const saveEntry =
  (list: keyof typeof listNames) =>
  (
    request: ByCode & Partial<Experience & FamilyMember> & { status?: number },
    session: Session,
  ) => {
    // Code and status are split off here so that they are not stored in the entry. A request
    // without an id gets the next number.
    const { unicode, status, id = nextNumber(), ...sent } = request
    const auntie = auntieOf(session, unicode)
    const entries: (Experience & FamilyMember)[] = auntie[list]
    // This tests request.id and not id, which has already been filled in and so could not tell a
    // new entry from an old one.
    const old = request.id === undefined ? undefined : find(entries, entry => entry.id === id)
    // The order of the tests matters: without an id the entry is added whatever its status. An
    // overwrite drops fields that were not sent, except mobile, which keeps its old value because
    // the family list shows the number only masked.
    if (!old) entries.push({ id, ...sent })
    else if (status === 0) remove(entries, entry => entry === old)
    else entries[entries.indexOf(old)] = { id, mobile: old.mobile, ...sent }
    const verb = !old ? '添加' : status === 0 ? '删除' : '修改'
    // The entry is already in place, so no field changes are passed, only the text: a family entry
    // sent with its id and status 0 gives "删除家庭成员".
    changeAuntie(auntie, {}, verb + listNames[list], session)
    return id
  }

const noDate = '1971-01-01'
/**
 * The entry is spread last, so its own dates win and the placeholder shows only where a date is
 * absent.
 */
const dated = (entry: Experience) => ({ starttime: noDate, endtime: noDate, ...entry })

export const endpoints: Endpoints<Session> = {
  'auntie/worklist': (request: ByCode, session) =>
    paged(auntieOf(session, request.unicode).work.map(dated)),
  'auntie/saveworkinfo': saveEntry('work'),

  'auntie/trainlist': (request: ByCode, session) =>
    paged(auntieOf(session, request.unicode).training.map(dated)),
  'auntie/savetraininfo': saveEntry('training'),

  'auntie/familylist': (request: ByCode, session) =>
    paged(
      auntieOf(session, request.unicode).family.map(member => ({
        ...member,
        mobile: masked(member.mobile ?? ''),
      })),
    ),
  'auntie/savefamilyinfo': saveEntry('family'),

  'auntie/saveimginfo': (
    request: ByCode & { avatar?: string; url?: string; imgtype?: number },
    session,
  ) => {
    const { avatar, url = '', imgtype = 2 } = request
    const auntie = auntieOf(session, request.unicode)
    const id = nextNumber()
    // An avatar takes precedence: when one is sent, url and imgtype are ignored and no photo is
    // added.
    if (avatar) changeAuntie(auntie, { avatar }, '修改头像', session)
    else
      changeAuntie(
        auntie,
        { photos: [...auntie.photos, { id, url, imgtype }] },
        '添加照片',
        session,
      )
    return { id }
  },

  'auntie/delimg': (request: ByCode & { id: number }, session) => {
    const auntie = auntieOf(session, request.unicode)
    const photos = auntie.photos.filter(({ id }) => id !== request.id)
    changeAuntie(auntie, { photos }, '删除照片', session)
    return {}
  },

  'auntie/reorderImage': (
    request: ByCode & { image_id: number; pre_image_id: number; sorttype: number },
    session,
  ) => {
    // The result of moveBeside is not used, so the reordering relies on photos being the auntie's
    // own array and not a copy.
    const { photos } = auntieOf(session, request.unicode)
    const photo = find(photos, ({ id }) => id === request.image_id)
    const neighbour = find(photos, ({ id }) => id === request.pre_image_id)
    moveBeside(photos, photo, neighbour, request.sorttype)
    return {}
  },
}
