// Lists of codes travel as "3,7".

export const split = (codes = '') => codes.split(',').filter(Boolean)

export const holds = (codes: string, code: string | number) => split(codes).includes(`${code}`)
