/*
 * Gives each company its stores: three fixed ones for C1001, and for any other company a single
 * main store made from its own name and address.
 */
import { companyCollection } from '../memory'

export type Store = { id: number; storename: string; address: string; defaultstore: number }

/**
 * mainStoreId is a constant initialised further down, so this callback can only run once the
 * module has loaded. Either branch marks exactly one store with defaultstore 1.
 */
export const stores = companyCollection<Store[]>(({ company }) => {
  const { companycode, companyaddress, shortname } = company
  return companycode === 'C1001'
    ? [
        { id: 101, storename: '渝中总店', address: companyaddress, defaultstore: 1 },
        { id: 102, storename: '江北分店', address: '重庆市江北区建新北路8号', defaultstore: 0 },
        { id: 103, storename: '南岸分店', address: '重庆市南岸区南坪西路2号', defaultstore: 0 },
      ]
    : [
        {
          id: mainStoreId(companycode),
          storename: `${shortname}总店`,
          address: companyaddress,
          defaultstore: 1,
        },
      ]
})

/** "C1002" has its stores from 201 on. */
export const mainStoreId = (companycode: string) => (Number(companycode.slice(1)) - 1000) * 100 + 1
