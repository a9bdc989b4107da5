interface SegmentedBarProps {
  titles: readonly string[]
  /** The one that is filled, if any. */
  index: number | undefined
  /** Also told of the one that is chosen already. */
  onSelect: (index: number) => void
}

/** A few tabs of equal width in one frame, within a screen. */
export function SegmentedBar({ titles, index, onSelect }: SegmentedBarProps) {
  return (
    <div role="tablist" className="flex shrink-0">
      {titles.map((title, place) => (
        <button
          key={title}
          type="button"
          role="tab"
          aria-selected={place === index}
          className={`relative min-h-8.5 flex-1 whitespace-nowrap border border-accent border-l-0 px-0.5 after:absolute after:inset-x-0 after:-inset-y-1.5 first:rounded-l-md first:border-l last:rounded-r-md active:brightness-90 ${place === index ? 'bg-accent text-on-accent' : 'bg-card text-accent'}`}
          onClick={() => onSelect(place)}
        >
          {title}
        </button>
      ))}
    </div>
  )
}
