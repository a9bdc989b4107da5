/**
 * What tells a choice from the others of its list: its code or id, for people their `unicode`; its
 * name as long as the service does not know it yet; else all that it holds. Records of a list that
 * was loaded anew have the same ones.
 */
export function choiceKey(choice: unknown): unknown {
  if (typeof choice !== 'object' || choice === null) return choice
  const { unicode, code, id, name } = choice as Record<string, unknown>
  return (
    [unicode, code, id, name].find(part => part !== undefined && part !== '') ??
    JSON.stringify(choice)
  )
}

export function hasChoice(choices: readonly unknown[], choice: unknown) {
  return choices.some(other => choiceKey(other) === choiceKey(choice))
}

/** A list with those that were chosen before and are no longer in it. */
export function withChosen<T>(choices: readonly T[], chosen: readonly T[]): readonly T[] {
  return [...choices, ...chosen.filter(choice => !hasChoice(choices, choice))]
}

/** The choice that has a typed name already: a second one of that name would be another. */
export function choiceNamed<T extends { name?: string }>(choices: readonly T[], name: string) {
  return choices.find(choice => choice.name?.trim() === name)
}

/** How a choice reads where its screen says nothing else. */
export function choiceText(choice: unknown): string {
  return String(
    typeof choice === 'object'
      ? ((choice as { name?: string } | null)?.name ?? '')
      : (choice ?? ''),
  )
}

/** What is chosen after a tap on a choice. With one choice at most, the new one takes the old one's place. */
export function toggleChoice<T>(
  chosen: readonly T[],
  choice: T,
  { min = 0, max = Infinity }: { min?: number; max?: number } = {},
): readonly T[] {
  if (hasChoice(chosen, choice)) {
    const others = chosen.filter(other => choiceKey(other) !== choiceKey(choice))
    return others.length < min ? chosen : others
  }
  if (max === 1) return [choice]
  return chosen.length < max ? [...chosen, choice] : chosen
}
