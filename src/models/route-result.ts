/** How a picker or a form was left: with a choice, with the choice emptied, or without choosing. */
export type RouteResult<T> =
  | { readonly action: 'confirm'; readonly data: T }
  | { readonly action: 'clear' }
  | { readonly action: 'cancel' }
