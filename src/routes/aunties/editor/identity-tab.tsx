import { useState } from 'react'
import { auntieApi } from '#/api/auntie-api'
import { keepTypedPhones } from '#/domains/people/call-masked-phone'
import { useForm } from '#/widgets/form/use-form'
import { Card } from '#/widgets/frame/card'
import { IdentityEntry } from './identity-entry'
import { IdentityRows } from './identity-rows'
import {
  type IdentityData,
  type IdentityValues,
  identityContent,
  loadIdentity,
  paperChecks,
  photoChecks,
} from './identity-values'
import { PaperPhoto } from './paper-photo'
import { type SectionProps, useSection } from './use-section'

export function IdentityTab({ unicode, data, ref }: SectionProps<IdentityData>) {
  const { type, values, nameState } = data
  const [storedPhones, setStoredPhones] = useState(data.storedPhones)
  const form = useForm<IdentityValues>(values, async () => {
    const stored = await loadIdentity(await auntieApi.details({ unicode }))
    setStoredPhones(stored.storedPhones)
    return stored.values
  })
  const [entry] = useState(() => new IdentityEntry(form, { nameState }))

  useSection(ref, form, {
    checks: { ...photoChecks(type), name: '请输入阿姨姓名', ...paperChecks[type] },
    beforeSave: async () => type === 'passport' || entry.nameCheck.allowsSaving(),
    save: values => auntieApi.saveAuntieBase({ unicode, ...identityContent(type, values) }),
    onSaved: (_, { mobile, emergencyMobile }) =>
      keepTypedPhones('auntie', { unicode, mobile, emergencyMobile }),
  })

  return (
    <>
      <Card>
        <PaperPhoto entry={entry} type={type} />
      </Card>
      <IdentityRows entry={entry} type={type} storedPhones={storedPhones} />
    </>
  )
}
