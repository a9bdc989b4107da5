import type { Faker } from '@faker-js/faker'

/** From 154, whose numbers belong to nobody. */
export const mobile = (faker: Faker) => `154${faker.string.numeric(8)}`

export const masked = (mobile: string) => mobile.replace(/^(\d{3})\d{4}/, '$1****')
