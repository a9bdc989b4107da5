import { wait } from './wait'

/** Lets the page draw and answer the finger before long work goes on. */
export const nextTask = () => wait(0)
