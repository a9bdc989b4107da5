/** Lets the page draw and answer the finger before long work goes on. */
export const nextTask = () => new Promise<void>(resolve => setTimeout(resolve))
