import { PrimaryButton } from '#/widgets/controls/buttons'

/** A button for each action, by its text. */
export function ActionGrid({ actions }: { actions: Record<string, () => void> }) {
  return (
    <div className="grid grid-cols-3 gap-2">
      {Object.entries(actions).map(([text, action]) => (
        <PrimaryButton
          key={text}
          buttonType="outline"
          className="text-balance text-xs"
          onPressed={action}
        >
          {text}
        </PrimaryButton>
      ))}
    </div>
  )
}
