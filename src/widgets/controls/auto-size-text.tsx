interface AutoSizeTextProps {
  children: string
  maxLines?: number
  /** The longest of the texts beside it: down to 14, all get as small as that one has to be. */
  longest?: string
  /** Takes a second line only where one is too short for letters of 12, or of 14 beside others. */
  wrapsLast?: boolean
}

/** A text that gets smaller where it does not fit, down to 12, and ends in an ellipsis then. */
export function AutoSizeText({ children, maxLines = 1, longest, wrapsLast }: AutoSizeTextProps) {
  // Engines that know no containers take this size, unless there is room for two full lines.
  const fixedSize = longest || !wrapsLast ? 'text-[max(12px,0.875em)]' : ''
  return (
    <span className="@container block w-full">
      <span
        className={`line-clamp-1 whitespace-normal break-all ${fixedSize} ${wrapsLast ? 'text-balance leading-tight' : ''}`}
        style={{
          fontSize: longest
            ? `min(${fittingSize(children, 2)}, max(14px, ${fittingSize(longest)}))`
            : fittingSize(children, maxLines),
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
  // Each further line may lose the room of a character at its end.
  const lineWidth = widthOf(text) / maxLines + maxLines - 1
  return `clamp(12px, ${100 / lineWidth}cqw, 1em)`
}

/** Chinese characters are as wide as they are high, the others a little over half of that. */
const widthOf = (text: string) =>
  [...text].reduce((sum, char) => sum + (char < '\u2e80' ? 0.6 : 1), 0)

export const longestOf = (texts: readonly string[]) =>
  texts.reduce((longest, text) => (widthOf(text) > widthOf(longest) ? text : longest), '')
