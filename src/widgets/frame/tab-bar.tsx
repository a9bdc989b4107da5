interface TabBarProps {
  titles: readonly string[]
  index: number
  onSelect: (index: number) => void
}

/** Titles next to each other, as wide as the screen, with a line under the chosen one. */
export function TabBar({ titles, index, onSelect }: TabBarProps) {
  return (
    <div role="tablist" className="relative flex shrink-0 border-line border-b bg-card text-base">
      {titles.map((title, place) => (
        <button
          // biome-ignore lint/suspicious/noArrayIndexKey: a title may change, its place does not
          key={place}
          type="button"
          role="tab"
          aria-selected={place === index}
          className="h-11 flex-1 truncate px-1 active:bg-hint/10 aria-selected:font-medium aria-selected:text-accent"
          onClick={() => onSelect(place)}
        >
          {title}
        </button>
      ))}
      <span
        className="absolute bottom-0 left-0 flex justify-center transition-transform duration-(--move)"
        style={{ width: `${100 / titles.length}%`, transform: `translateX(${index * 100}%)` }}
      >
        <span className="h-0.5 w-8 rounded-full bg-accent" />
      </span>
    </div>
  )
}
