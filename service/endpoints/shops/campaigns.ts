/*
 * Sends text message campaigns and sells the message packs that pay for them. The balance lives in
 * the object that allowance(session) returns: sending lowers it and a paid pack raises it, both in
 * place. A campaign is built first, then measured against the balance, and only then charged and
 * stored.
 */
import { nextNumber } from '../../base/memory'
import type { Paging } from '../../base/paging'
import { paged } from '../../base/paging'
import { Refusal } from '../../base/refusal'
import { find } from '../../base/rows'
import { now } from '../../base/time'
import { auntiesWithCodes } from '../../data/aunties/aunties'
import { customerOf } from '../../data/customers/customers'
import { allowance, campaigns, newCampaign, packs, templates } from '../../data/shops/campaigns'
import { signedOrder } from '../../data/shops/trades'
import type { Endpoints, Session } from '../../endpoint'

type Sending = { templateid: number; content?: string; usertype: number; sendlist?: string }

export const endpoints: Endpoints<Session> = {
  'sendsms/templatelist': ({ typeid }: { typeid?: number }) =>
    paged(templates.filter(template => typeid === undefined || template.typeid === typeid)),

  'sendsms/sendsms': ({ templateid, content, usertype, sendlist }: Sending, session) => {
    if (!sendlist) throw new Refusal('请选择接收人')
    // A templateid of 0 means free text, so content is used; with a template the content sent is
    // ignored.
    const smsinfo = templateid
      ? find(templates, template => template.templateid === templateid, '短信模板不存在').content
      : content
    if (!smsinfo) throw new Refusal('短信内容不能为空')
    // A usertype other than 0 reads the codes in sendlist as aunties, and 0 reads them as
    // customers. The campaign has to exist before the balance check, since its smsnumber is the
    // price.
    const campaign = newCampaign(
      session,
      { smsid: nextNumber(), smsinfo, typeid: usertype, createtime: now() },
      usertype
        ? auntiesWithCodes(session, sendlist)
        : sendlist.split(',').map(code => customerOf(session, code)),
    )
    const left = allowance(session)
    if (campaign.smsnumber > left.smsbalance) {
      throw new Refusal(`短信余额不足：需要${campaign.smsnumber}条，剩余${left.smsbalance}条`)
    }
    // Reached only when the balance suffices, so a refused campaign is neither charged nor kept.
    // Needing 5 with 5 left is accepted and leaves 0.
    left.smsbalance -= campaign.smsnumber
    // Put in front so that the history shows the latest first.
    campaigns(session).unshift(campaign)
    return {}
  },

  'sendsms/historylist': (paging: Paging, session) =>
    paged(campaigns(session), paging, ({ sendlist: _, ...summary }) => summary),

  'sendsms/historydetail': ({ smsid }: { smsid: number }, session) => {
    const campaign = find(campaigns(session), campaign => campaign.smsid === smsid)
    // Copies the rows, so the stored avatars remain paths and are not turned into addresses again
    // at the next request.
    const sendlist = campaign.sendlist.map(row => ({ ...row, avatar: session.file(row.avatar) }))
    return { ...campaign, sendlist }
  },

  'sendsms/balance': (_, session) => allowance(session),

  'sendsms/packagelist': () => paged(packs),

  'sendsms/order': ({ code, paytype }: { code: number; paytype: string }, session) => {
    const { name, price, num } = find(packs, pack => pack.code === code, '短信套餐不存在或已下架')
    return signedOrder(paytype, {
      subject: `短信套餐${name}`,
      order: { money: price * 100, paid: false },
      // The messages are credited when payment is reported and not when the order is signed, so an
      // abandoned payment adds nothing.
      onPaid: () => {
        allowance(session).smsbalance += num
      },
    })
  },
}
