import { type CustomerTag, customerTagColor } from '#/models/customer-tag'

/** A customer's tags, on as many lines as they need. */
export function CustomerTags({ tags = [] }: { tags?: readonly CustomerTag[] }) {
  if (!tags.length) return null
  return (
    <span className="flex flex-wrap gap-x-2 gap-y-1">
      {tags.map(tag => (
        <TagChip key={tag.code ?? tag.name} tag={tag} />
      ))}
    </span>
  )
}

function TagChip({ tag }: { tag: CustomerTag }) {
  const red = customerTagColor(tag)
  return (
    // The palest reds could not be read as text: they colour the box alone.
    <span
      className={`border px-1 text-xs leading-4.5 ${red ? 'text-danger' : 'border-accent/40 bg-accent/10 text-accent'}`}
      style={red ? { borderColor: red, backgroundColor: `${red}1a` } : undefined}
    >
      {tag.name}
    </span>
  )
}
