import { companyCollection } from '../../base/memory'

/** What the home screen advertises; `page` lies under /html/, and without one nothing opens. */
export const advertisements = companyCollection(({ company }) => {
  const cleaning = { title: '限时抢购', subtitle: '家庭清洁\n39元秒杀', icon: 'soap' }
  const airConditioner = { title: '活动专区', subtitle: '空调清洗\n第二台半价', icon: 'snowflake' }
  if (company.companycode === 'C1001') {
    return [
      { ...cleaning, page: 'cleaning.html' },
      { ...airConditioner, page: 'air-conditioner.html' },
    ]
  }
  const firstOrder = { title: '新客专享', subtitle: '日常保洁\n首单立减', icon: 'bucket' }
  return company.companycode === 'C1002' ? [{ ...firstOrder, page: '' }] : []
})
