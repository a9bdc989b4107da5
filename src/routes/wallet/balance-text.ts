/** A balance that is not known must not read as an empty wallet. */
export const balanceText = (balance?: number) => `${balance?.toFixed(2) ?? '--'}元`
