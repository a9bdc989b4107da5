/** By when customers were entered, or by when they last bought. */
export type SortType = 'register' | 'consume'

interface SortButtonProps {
  sortType: SortType
  /** Also told of the one that is chosen already. */
  onChanged: (sortType: SortType) => void
}

export function SortButton({ sortType, onChanged }: SortButtonProps) {
  const word = (type: SortType, text: string) => (
    <button
      type="button"
      aria-pressed={type === sortType}
      className="min-h-11 px-1 active:opacity-60 aria-pressed:text-accent"
      onClick={() => onChanged(type)}
    >
      {text}
    </button>
  )
  return (
    <div className="flex shrink-0 items-center text-xs">
      {word('register', '刚刚注册')}/{word('consume', '刚刚消费')}
    </div>
  )
}
