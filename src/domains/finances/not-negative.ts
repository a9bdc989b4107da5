/** The check of a sum that may be left out: money never flows backwards through it. */
export const notNegative =
  (name: string) =>
  (amount = 0) =>
    amount < 0 && `请输入正确的${name}`
