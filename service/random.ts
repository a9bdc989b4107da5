import { base, Faker, zh_CN } from '@faker-js/faker'

/** Names, numbers and choices that are the same at each start; every collection has its own seed. */
export const random = (seed: number) => new Faker({ locale: [zh_CN, base], seed })

/** Mobile numbers from 154, which belong to nobody. */
export const mobile = (faker: Faker) => `154${faker.string.numeric(8)}`
