/**
 * Lets a list that is searched while the user types ask for one thing at a time, and then for the
 * newest: what was overtaken while it waited is not asked for, so a slow service does not lag behind.
 */
export function inTurn<Request, Answer extends object, Rest extends unknown[]>(
  load: (request: Request, ...rest: Rest) => Promise<Answer>,
) {
  let running: Promise<unknown> = Promise.resolve()
  let newest: Request
  return async (request: Request, ...rest: Rest): Promise<Partial<Answer>> => {
    newest = request
    await running
    if (request !== newest) return {}
    const call = load(request, ...rest)
    running = call.catch(() => {})
    return call
  }
}
