/** How a picker or a form was left: with a choice, with the choice emptied, or without choosing. */
export type RouteResult<T> =
  | { readonly action: 'confirm'; readonly data: T }
  | { readonly action: 'clear' }
  | { readonly action: 'cancel' }

/** For a picker that gives its choice, and nothing when it is left without one. */
export const confirmed = <T>(data: T | undefined): RouteResult<T> | undefined =>
  data === undefined ? undefined : { action: 'confirm', data }
