import { collection } from '../../base/memory'
import { find } from '../../base/rows'

export type Company = ReturnType<typeof newCompany>

export function newCompany(companycode: string, companyname: string, companyaddress: string) {
  return {
    companycode,
    companyname,
    shortname: companyname.replace(/服务有限公司$|有限公司$/, ''),
    companyaddress,
    /** Paths of the pictures. */
    logo: 'logos/house-with-garden.svg',
    appstartimg: '',
    /** Stands at the bottom of the aunties' resumes. */
    auntietips: '',
    /** Whether these modules are shown, and under which name. */
    ordermodel: 1,
    ordermodelname: '订单',
    auntiemodel: 1,
    auntiemodelname: '阿姨',
    /** The home screen's layout: 1 for cleaning, else for nursing. */
    apptpl: 0,
    /** How many alliances it may found; less than none hides them. */
    circlenum: -1,
    realnamestatus: 0,
    econtract: 0,
    econtract_left_count: 0,
    econtract_used_count: 0,
    perfectios: 1,
    wx_share: {
      show_auntie_job: 1,
      enable_interview_image: 0,
      interview_image: '',
      enable_evaluation_desc: 0,
      evaluation_desc: '',
      enable_micro_site_desc: 0,
      micro_site_desc: '',
    },
  }
}

export const companies = collection<Company[]>(() => [
  {
    ...newCompany('C1001', '和悦家政服务有限公司', '重庆市渝中区中山三路131号'),
    appstartimg: 'logos/house-with-garden.svg',
    auntietips: '所有阿姨均已核验身份并持健康证上岗，欢迎预约到店面试。',
    circlenum: 3,
    realnamestatus: 1,
    econtract: 1,
    econtract_left_count: 86,
    econtract_used_count: 14,
  },
  {
    ...newCompany('C1002', '净安保洁服务有限公司', '杭州市西湖区文三路90号'),
    logo: 'logos/broom.svg',
    auntiemodelname: '保洁师',
    apptpl: 1,
    circlenum: 2,
  },
])

const sizes: Record<string, { aunties: number; customers: number }> = {
  C1001: { aunties: 600, customers: 300 },
  C1002: { aunties: 60, customers: 180 },
}

/** How much demonstration data an agency starts with: a newly registered one has none. */
export const sizeOf = ({ companycode }: Company) =>
  sizes[companycode] ?? { aunties: 0, customers: 0 }

export const companyWithCode = (code?: string) =>
  find(companies(), ({ companycode }) => companycode === code)
