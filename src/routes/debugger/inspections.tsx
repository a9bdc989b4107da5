import { useEffect, useState } from 'react'
import { readDeviceRecord } from '#/platform/device-record'
import { FormGroup } from '#/widgets/form/form-group'
import { FactTile } from './fact-tile'
import { darkScheme, readTheme, readView } from './view-facts'

type Facts = Record<string, unknown>

export const ThemeDebugger = () => <LiveFacts read={readTheme} />

export const DeviceDebugger = () => <LiveFacts read={readView} />

export function DeviceDebugger2() {
  const [record, setRecord] = useState<Facts>({})
  useEffect(() => {
    readDeviceRecord().then(setRecord, () =>
      setRecord({ 'Error:': 'Failed to get platform version.' }),
    )
  }, [])
  return <FactList facts={record} />
}

/** Reads them anew when the phone is turned, shows its keyboard or gets dark. */
function LiveFacts({ read }: { read: () => Facts }) {
  const [facts, setFacts] = useState(read)
  useEffect(() => {
    const update = () => setFacts(read())
    const scheme = matchMedia(darkScheme)
    scheme.addEventListener('change', update)
    visualViewport?.addEventListener('resize', update)
    return () => {
      scheme.removeEventListener('change', update)
      visualViewport?.removeEventListener('resize', update)
    }
  }, [read])
  return <FactList facts={facts} colon=":" />
}

function FactList({ facts, colon = '' }: { facts: Facts; colon?: string }) {
  return (
    <FormGroup>
      {Object.entries(facts).map(([name, value]) => (
        <FactTile key={name} label={name + colon} value={value} />
      ))}
    </FormGroup>
  )
}
