/*
 * Gives each agency its stores and looks them up by number. The first agency has three written
 * out; another gets a single head store made from its own name and address. A search runs over the
 * owner's stores alone, so another agency's number finds nothing.
 */
import type { Owner } from '../../base/memory'
import { companyCollection } from '../../base/memory'
import { find } from '../../base/rows'

export type Store = ReturnType<typeof newStore>

type InvoiceTitle = { id: number; title: string; taxid: string; tel: string }

/**
 * The defaults describe a branch; a head store must set `defaultstore` itself.
 */
export const newStore = (id: number, storename: string, address: string) => ({
  id,
  storename,
  address,
  /** 1 for the head store. */
  defaultstore: 0,
  contactphone: `023-6380${String(id).padStart(4, '0')}`,
  provinceid: 500000,
  cityid: 500100,
  areaid: 500103,
  geolng: '106.577',
  geolat: '29.557',
  /** Under which it may be invoiced, and the one in use; 0 is the company's own. */
  titles: [] as InvoiceTitle[],
  title_id: 0,
})

export const stores = companyCollection<Store[]>(({ company }) => {
  const { companycode, companyaddress, shortname } = company
  if (companycode !== 'C1001') {
    // C1002 gives (1002 - 1000) * 100 + 1 = 201. The same sum gives 101 for C1001, in line with
    // the numbers written out below.
    const only = newStore(mainStoreId(companycode), `${shortname}总店`, companyaddress)
    return [{ ...only, defaultstore: 1 }]
  }
  return [
    {
      ...newStore(101, '渝中总店', companyaddress),
      defaultstore: 1,
      titles: [
        { id: 11, title: '和悦家政渝中分公司', taxid: '91500103MA5U7K2X3D', tel: '023-63800101' },
        { id: 12, title: '渝中区和悦家政服务部', taxid: '', tel: '' },
      ],
    },
    {
      ...newStore(102, '江北分店', '重庆市江北区建新北路8号'),
      areaid: 500105,
      geolng: '106.533',
      geolat: '29.579',
    },
    {
      ...newStore(103, '南岸分店', '重庆市南岸区南坪西路2号'),
      areaid: 500108,
      geolng: '106.568',
      geolat: '29.529',
    },
  ]
})

/** "C1002" has its stores from 201 on. */
export const mainStoreId = (companycode: string) => (Number(companycode.slice(1)) - 1000) * 100 + 1

export const storeOf = (owner: Owner, id: number) =>
  find(stores(owner), store => store.id === id, '门店不存在')

/**
 * Unlike storeOf, gives undefined for an unknown number and has no message for it.
 */
export const storeName = (owner: Owner, id: number) =>
  stores(owner).find(store => store.id === id)?.storename
