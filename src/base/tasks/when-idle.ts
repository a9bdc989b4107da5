/** Calls a function once there is nothing else to do. */
export function whenIdle(act: () => void) {
  // Safari has no idle callbacks.
  const schedule = globalThis.requestIdleCallback ?? setTimeout
  schedule(() => act())
}
