import { LineField } from './line-field'

interface BorderTextFieldProps {
  value: string
  hintText: string
  onChanged: (value: string) => void
}

/** A field with an edge, to type a value of one's own beside those on offer. */
export function BorderTextField(props: BorderTextFieldProps) {
  return (
    <LineField
      {...props}
      className="h-11 w-full min-w-0 rounded border border-accent bg-transparent px-2"
      onSubmitted={event => event.currentTarget.blur()}
    />
  )
}
