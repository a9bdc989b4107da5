/*
 * Reads and saves the company's display settings and its sharing data, for administrators only.
 * Both saves write straight into session.company, so later reads through that object see the new
 * values.
 */
import type { Company } from '../../data/company/companies'
import { requireAdministrator } from '../../data/company/rights'
import type { Endpoints, Session } from '../../endpoint'

/**
 * Uses logoimg where the company record has logo, so saving has to translate the name.
 */
type Configs = Partial<Pick<Company, 'ordermodel' | 'auntiemodel' | 'apptpl'>> & {
  logoimg?: string
  appstartimg?: string
  ordermodelname: string | null
  auntiemodelname: string | null
  auntietips: string | null
}

export const endpoints: Endpoints<Session> = {
  'company/configinfo': (_, session) => {
    requireAdministrator(session)
    const { company, file } = session
    return {
      logoimg: file(company.logo),
      appstartimg: file(company.appstartimg),
      ordermodel: company.ordermodel,
      ordermodelname: company.ordermodelname,
      auntiemodel: company.auntiemodel,
      auntiemodelname: company.auntiemodelname,
      apptpl: company.apptpl,
      auntietips: company.auntietips,
    }
  },

  'company/configsave': ({ logoimg, ...configs }: Configs, session) => {
    requireAdministrator(session)
    // The last object wins over configs, so a null or missing name ends up as its default label
    // rather than as null. An omitted logoimg keeps the present logo.
    Object.assign(session.company, configs, {
      logo: logoimg ?? session.company.logo,
      ordermodelname: configs.ordermodelname ?? '订单',
      auntiemodelname: configs.auntiemodelname ?? '阿姨',
      auntietips: configs.auntietips ?? '',
    })
    return {}
  },

  'company/wxsharesave': (share: Partial<Company['wx_share']>, session) => {
    requireAdministrator(session)
    // Merges into the existing object, so sharing fields that were not sent survive.
    Object.assign(session.company.wx_share, share)
    return {}
  },
}
