import { companyCollection } from '../memory'
import { aunties } from './aunties'

/** What customers wrote about aunties. */
export const comments = companyCollection(owner =>
  aunties(owner)
    .slice(0, 30)
    .map((auntie, index) => ({ id: 1001 + index, auntie })),
)
