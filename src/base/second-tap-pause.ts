/** In milliseconds. People tap twice up to 600 apart, and nobody finds his way on a new screen faster. */
export const secondTapPause = 700
