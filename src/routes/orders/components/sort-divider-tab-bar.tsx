interface SortDividerTabBarProps {
  titles: readonly string[]
  index: number
  /** Also told of the one that is chosen already. */
  onChanged: (index: number) => void
}

/** Narrows a list down to one kind of its rows. */
export function SortDividerTabBar({ titles, index, onChanged }: SortDividerTabBarProps) {
  return (
    <div className="flex shrink-0 divide-x divide-line border-line border-b bg-card">
      {titles.map((title, place) => (
        <button
          key={title}
          type="button"
          aria-pressed={place === index}
          className={`min-h-11 flex-1 font-medium active:bg-hint/10 ${place === index ? 'bg-accent/5 text-accent' : 'text-hint'}`}
          onClick={() => onChanged(place)}
        >
          {title}
        </button>
      ))}
    </div>
  )
}
