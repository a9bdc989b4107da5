import type { Company } from '../data/company/companies'

export type Owner = { company: Company }

const built = new Map<unknown, unknown>()

function once<T>(key: unknown, build: () => T) {
  if (!built.has(key)) built.set(key, build())
  return built.get(key) as T
}

/** Data of the whole service: built when first asked for, and anew after a reset. */
export function collection<T>(build: () => T) {
  return () => once(build, build)
}

/** Data that each agency has of its own; handlers pass their session. */
export function companyCollection<T>(build: (owner: Owner) => T) {
  const byCompany = collection(() => new Map<Company, T>())
  return ({ company }: Owner) => {
    const companies = byCompany()
    if (!companies.has(company)) companies.set(company, build({ company }))
    return companies.get(company) as T
  }
}

export function reset() {
  built.clear()
}

const lastDemonstration = 100_000
const numbers = collection(() => ({ last: lastDemonstration }))

/** For the codes of new records; the demonstration data stays below. */
export const nextNumber = () => ++numbers().last

/** Whether a code such as "H10001" was there from the start. */
export const isDemonstration = (code: string) => Number(code.slice(1)) <= lastDemonstration
