/*
 * Handles the ordering of vocational certificates for aunties: choosing an office, certificate and
 * level, placing the order, attaching photos and paying. An order is stored unpaid as soon as it
 * is placed, and its orderno then leads the photo, history and payment handlers back to it. Photos
 * lie in one flat list on the order and are told apart by detailid, where 0 stands for the order
 * itself and other values for a student.
 */
import { nextNumber } from '../../base/memory'
import type { Paging } from '../../base/paging'
import { paged } from '../../base/paging'
import { find, remove } from '../../base/rows'
import { auntiesWithCodes } from '../../data/aunties/aunties'
import {
  type CertificateOrder,
  certificateOrders,
  certificates,
  newCertificateOrder,
  offices,
} from '../../data/shops/certificates'
import { signedOrder } from '../../data/shops/trades'
import type { Endpoints, Session } from '../../endpoint'

type ById = { orderno: string }

const orderOf = (session: Session, orderno: string) =>
  find(certificateOrders(session), order => order.orderno === orderno, '订单不存在')

/**
 * Takes out the fields that are renamed or reshaped and spreads the rest, so a new field on the
 * order is sent without a change here.
 */
function listed({ money, paid, students, photos, ...order }: CertificateOrder, { file }: Session) {
  // Filters and reshapes in one pass, since flatMap drops the empty arrays. With photos for 0, 7
  // and 7, photosOf(0) gives one and photosOf(7) gives two.
  const photosOf = (line: number) =>
    photos.flatMap(({ imgid, detailid, path }) =>
      detailid === line ? { imgid, url: file(path) } : [],
    )
  return {
    ...order,
    ordermoney: money,
    paystatus: Number(paid),
    imgs: photosOf(0),
    auntielist: students.map(student => ({
      ...student,
      avatar: file(student.avatar),
      auntieimgs: photosOf(student.detailid),
    })),
  }
}

export const endpoints: Endpoints<Session> = {
  'certificate/officelist': (_, { file }) => ({
    list: offices.map(({ pictures, ...office }) => ({
      ...office,
      officeimglist: pictures.map(path => ({ url: file(path) })),
    })),
  }),

  'certificate/certlist': ({ officeid }: { officeid: number }) => ({
    list: certificates.filter(certificate => certificate.officeid === officeid),
  }),

  'certificate/order': (request: { auntie?: string; certid: number; levelid: number }, session) => {
    const certificate = find(certificates, ({ certid }) => certid === request.certid, '证书不存在')
    // The level is searched within the chosen certificate, so one that belongs to another
    // certificate is refused.
    const level = find(
      certificate.certlevellist,
      ({ levelid }) => levelid === request.levelid,
      '等级不存在',
    )
    const order = newCertificateOrder(
      nextNumber(),
      certificate,
      level,
      auntiesWithCodes(session, request.auntie),
    )
    // Newest first, which is the order the history is paged in.
    certificateOrders(session).unshift(order)
    return { orderno: order.orderno }
  },

  'certificate/historylist': (paging: Paging, session) =>
    paged(certificateOrders(session), paging, order => listed(order, session)),

  'certificate/historydetail': ({ orderno }: ById, session) =>
    listed(orderOf(session, orderno), session),

  'certificate/imgsave': (
    { orderno, detailid, imgurl }: ById & { detailid: number; imgurl: string },
    session,
  ) => {
    const { students, photos } = orderOf(session, orderno)
    // The result is not used; the lookup is there to refuse a photo for a student who is not in
    // this order. 0 skips it because such a photo belongs to the order as a whole.
    if (detailid !== 0) find(students, student => student.detailid === detailid, '学员不存在')
    const imgid = nextNumber()
    // `photos` is the order's own array, so pushing to it is what stores the picture. The path is
    // kept as sent and becomes an address only in listed.
    photos.push({ imgid, detailid, path: imgurl })
    return { imgid }
  },

  'certificate/imgdel': ({ orderno, imgid }: ById & { imgid: number }, session) => {
    remove(orderOf(session, orderno).photos, photo => photo.imgid === imgid)
    return {}
  },

  'certificate/dopay': ({ orderno, paytype }: ById & { paytype: string }, session) => {
    const order = orderOf(session, orderno)
    // The stored order itself is handed over, not a copy, so what payment changes on it shows in
    // the history.
    return signedOrder(paytype, { order, subject: `${order.certname}(${order.levelname})` })
  },
}
