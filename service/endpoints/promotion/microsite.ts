/*
 * Lets administrators edit the company's microsite: its banner, blocks with their items, and
 * advertisements. The handlers reach the site through siteOf, which checks the right first, and
 * then change the arrays and fields of that object in place. Blocks, items and advertisements
 * share save, discard and sort, which need only a numeric id on each row. The order of the arrays
 * is the order shown, so saving an existing row must not move it.
 */
import { nextNumber } from '../../base/memory'
import { paged } from '../../base/paging'
import { Refusal } from '../../base/refusal'
import { find, moveBeside, remove } from '../../base/rows'
import { requireAdministrator } from '../../data/company/rights'
import {
  type Advertisement,
  type Block,
  type BlockItem,
  microsite,
} from '../../data/promotion/microsite'
import type { Endpoints, Session } from '../../endpoint'

type ById = { id: number }
type Sort = ById & { sorttype: number; offsetId: number }

/**
 * The check comes before the site is read, so reading handlers are limited to administrators just
 * like the changing ones.
 */
function siteOf(session: Session) {
  requireAdministrator(session)
  return microsite(session)
}

const byId = <Row extends ById>(rows: Row[], id: number) => find(rows, row => row.id === id)

/** The items of the block that has this one. */
const itemsAround = (session: Session, id: number) =>
  find(siteOf(session).blocks, ({ items }) => items.some(item => item.id === id)).items

/** Puts what `build` makes of the stored row in its place; without an id a new row goes to the end. */
function save<Row extends ById>(
  rows: Row[],
  id: number | undefined,
  build: (stored?: Row) => Omit<Row, 'id'>,
) {
  // Only undefined means a new row; any other id is looked up in the given list.
  const stored = id === undefined ? undefined : byId(rows, id)
  // The id is written last and is either the one sent or a fresh number, so editing a row never
  // renumbers it.
  const row = { ...build(stored), id: id ?? nextNumber() } as Row
  // A stored row is replaced at its own index, while a new one goes to the index just past the
  // end: with three rows that is 3. The row is a new object, so what has to survive an edit, such
  // as a block's items, must be carried over by `build`.
  rows[stored ? rows.indexOf(stored) : rows.length] = row
  return { id: row.id }
}

function discard(rows: ById[], id: number) {
  remove(rows, row => row.id === id)
  return { id }
}

/**
 * Both rows are looked up in the same list, so an item can be moved only beside another item of
 * its own block.
 */
function sort(rows: ById[], { id, sorttype, offsetId }: Sort) {
  moveBeside(rows, byId(rows, id), byId(rows, offsetId), sorttype)
  return {}
}

/** Whatever is not sent is cleared, but for the picture. */
function advertisement(sent: Partial<Advertisement>, stored?: Advertisement): Advertisement {
  // Only the url falls back to the stored value, and only when it is not sent at all; an empty
  // string counts as sent and is refused below.
  const { title, subtitle, starttime, endtime, url = stored?.url } = sent
  if (!url) throw new Refusal('请上传广告图片')
  // An unchanged picture keeps its thumbnail, while a new one serves as its own thumbnail. Saving
  // only a new title therefore leaves both as they were.
  const thumbUrl = url === stored?.url ? stored.thumbUrl : url
  return { title, subtitle, starttime, endtime, url, thumbUrl }
}

export const endpoints: Endpoints<Session> = {
  'microsite/getAboutPage': (_, session) => ({
    banner_image: session.file(siteOf(session).banner),
  }),

  'microsite/saveAboutPage': ({ banner_image = '' }: { banner_image?: string }, session) => {
    // A request without a picture clears the banner.
    siteOf(session).banner = banner_image
    return {}
  },

  'microsite/getAboutPageBlockList': (_, session) =>
    paged(siteOf(session).blocks.map(({ id, type, title }) => ({ id, type, title }))),

  'microsite/saveAboutPageBlock': ({ id, type = 1, title = '' }: Partial<Block>, session) =>
    save(siteOf(session).blocks, id, stored => ({ type, title, items: stored?.items ?? [] })),

  'microsite/deleteAboutPageBlock': ({ id }: ById, session) => discard(siteOf(session).blocks, id),

  'microsite/sortAboutPageBlock': (move: Sort, session) => sort(siteOf(session).blocks, move),

  'microsite/getAboutPageBlockItemList': ({ blockId }: { blockId: number }, session) =>
    paged(byId(siteOf(session).blocks, blockId).items),

  'microsite/saveAboutPageBlockItem': (
    { id, blockId, type = 0, data }: Partial<BlockItem> & { blockId: number },
    session,
  ) =>
    save(byId(siteOf(session).blocks, blockId).items, id, stored => ({
      type,
      data: data ?? stored?.data ?? '',
    })),

  'microsite/deleteAboutPageBlockItem': ({ id }: ById, session) =>
    discard(itemsAround(session, id), id),

  'microsite/sortAboutPageBlockItem': (move: Sort, session) =>
    sort(itemsAround(session, move.id), move),

  // Pictures come as paths or as whole addresses: here those with an end have the latter.
  'advertisement/getMicroSiteAdvList': (_, session) =>
    paged(
      siteOf(session).advertisements.map(row =>
        row.endtime ? { ...row, url: session.file(row.url) } : row,
      ),
    ),

  'advertisement/saveMicroSiteAdv': (sent: Partial<Advertisement & ById>, session) =>
    save(siteOf(session).advertisements, sent.id, stored => advertisement(sent, stored)),

  'advertisement/deleteMicroSiteAdv': ({ id }: ById, session) =>
    discard(siteOf(session).advertisements, id),

  'advertisement/sortMicroSiteAdv': (move: Sort, session) =>
    sort(siteOf(session).advertisements, move),

  'advertisement/getMicroSiteAdv2': (_, session) => ({ adv: siteOf(session).secondAdvertisement }),

  'advertisement/saveMicroSiteAdv2': (sent: Partial<Advertisement>, session) => {
    // The second advertisement is a single field and not a row, so it bypasses save and has no id;
    // the stored one is still passed on to keep its picture.
    const site = siteOf(session)
    site.secondAdvertisement = advertisement(sent, site.secondAdvertisement)
    return {}
  },
}
