import type { ReactNode } from 'react'
import { useLoad } from '#/common/loading/use-load'
import { LoadView } from '#/widgets/frame/load-view'

/** A list of choices, or what loads it. */
export type Choices<T> = readonly T[] | (() => Promise<readonly T[]>)

interface ChoicesViewProps<T> {
  choices: Choices<T>
  children: (choices: readonly T[]) => ReactNode
}

/** Draws choices once they are there. When they cannot be loaded, it says so and tries again. */
export function ChoicesView<T>({ choices, children }: ChoicesViewProps<T>) {
  if (typeof choices !== 'function') return children(choices)
  return <LoadedChoices load={choices}>{children}</LoadedChoices>
}

interface LoadedChoicesProps<T> extends Pick<ChoicesViewProps<T>, 'children'> {
  load: () => Promise<readonly T[]>
}

function LoadedChoices<T>({ load, children }: LoadedChoicesProps<T>) {
  // Another function may give other choices.
  const loaded = useLoad({ load, query: load })
  return <LoadView loaded={loaded}>{children}</LoadView>
}
