interface AutoSizeTextProps {
  children: string
  maxLines?: number
  /** Takes a second line only where the smallest letters do not fit into one. */
  wrapsLast?: boolean
}

/** A text that gets smaller where it does not fit, down to 12, and ends in an ellipsis then. */
export function AutoSizeText({ children, maxLines = 1, wrapsLast }: AutoSizeTextProps) {
  return (
    <span className="@container block w-full">
      <span
        className={`line-clamp-1 whitespace-normal break-all ${wrapsLast ? 'text-balance leading-tight' : ''}`}
        style={{
          fontSize: fittingSize(children, maxLines),
          WebkitLineClamp: wrapsLast ? 2 : maxLines,
        }}
      >
        {children}
      </span>
    </span>
  )
}

/** The font size with which a text fits into the container (`@container`) that it stands in. */
export function fittingSize(text: string, maxLines = 1) {
  // Chinese characters are as wide as they are high, the others a little over half of that. Each
  // further line may lose the room of a character at its end.
  const width = [...text].reduce((sum, char) => sum + (char < '\u2e80' ? 0.6 : 1), 0)
  const lineWidth = width / maxLines + maxLines - 1
  return `clamp(12px, ${100 / lineWidth}cqw, 1em)`
}
