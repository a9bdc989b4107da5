export const hour = 3600
export const day = 24 * hour

/** Times travel as whole seconds. */
export const now = () => Math.floor(Date.now() / 1000)
