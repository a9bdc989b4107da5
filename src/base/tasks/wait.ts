export function wait(milliseconds: number) {
  return new Promise<undefined>(resolve => setTimeout(resolve, milliseconds))
}
