interface AutoSizeTextProps {
  children: string
  maxLines?: number
}

/** A text that gets smaller where it does not fit, down to 12, and ends in an ellipsis then. */
export function AutoSizeText({ children, maxLines = 1 }: AutoSizeTextProps) {
  // Chinese characters are as wide as they are high, the others a little over half of that. Each
  // further line may lose the room of a character at its end.
  const width = [...children].reduce((sum, char) => sum + (char < '\u2e80' ? 0.6 : 1), 0)
  const lineWidth = width / maxLines + maxLines - 1
  return (
    <span className="@container block w-full">
      <span
        className="line-clamp-1 break-all"
        style={{
          fontSize: `clamp(12px, ${100 / lineWidth}cqw, 1em)`,
          WebkitLineClamp: maxLines,
        }}
      >
        {children}
      </span>
    </span>
  )
}
