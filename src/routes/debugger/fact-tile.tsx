import { useEffect, useState } from 'react'
import { pushClient } from '#/platform/notices/push'
import { TextTile } from '#/widgets/form/text-tile'

/** A value to read and to copy. */
export function FactTile({ label, value = '' }: { label: string; value?: unknown }) {
  return (
    <TextTile
      label={label}
      suffixHold={false}
      hintText={
        <span className="line-clamp-10 select-text pr-3 text-hint text-sm">{String(value)}</span>
      }
    />
  )
}

/** Stays empty where the phone has none. */
export function RegistrationIdTile() {
  const [id, setId] = useState<string>()
  useEffect(() => {
    pushClient.getRegistrationID().then(setId, () => {})
  }, [])
  return <FactTile label="RegistrationID" value={id} />
}
