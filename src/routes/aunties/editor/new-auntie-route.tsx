import { useDeferredValue, useState } from 'react'
import { auntieApi } from '#/api/auntie-api'
import { useOnOpen } from '#/base/use-on-open'
import { preload } from '#/common/navigation/navigator'
import type { RouteProps } from '#/common/navigation/route-types'
import { showToast } from '#/common/navigation/toast'
import { MainBar } from '#/domains/shell/main-bar'
import type { IdentificationType } from '#/models/api/auntie/details-content'
import { FormScreen } from '#/widgets/form/form-screen'
import { useForm } from '#/widgets/form/use-form'
import { TabBar } from '#/widgets/frame/tab-bar'
import { IdentityEntry } from './identity-entry'
import { IdentityRows } from './identity-rows'
import {
  type IdentityValues,
  identityContent,
  newIdentity,
  paperChecks,
  photoChecks,
} from './identity-values'
import { PaperPhotoStrip } from './paper-photo'
import { tabTitles } from './use-section'

const title = '新录阿姨'

/** Enters an auntie by her identity alone. The editor, which follows, has the other tabs. */
export function NewAuntieRoute({ close }: RouteProps<'/aunties/new'>) {
  const form = useForm<IdentityValues>(newIdentity)
  const [entry] = useState(() => new IdentityEntry(form, { isNew: true }))
  const [type, setType] = useState<IdentificationType>('idcard')
  // The page starts to slide in with the tap; its many rows follow a frame later.
  const hasRows = useDeferredValue(true, false)
  useOnOpen(() => preload('/aunties/edit'))

  return (
    <FormScreen
      form={form}
      title={title}
      header={
        <>
          <MainBar title={title} />
          <TabBar
            titles={tabTitles}
            index={0}
            onSelect={index => index > 0 && showToast('请先保存身份信息哦!')}
          />
        </>
      }
      buttonText="保 存"
      checks={{
        mobile: '请输入电话号码',
        name: '请输入阿姨姓名',
        ...photoChecks(type),
        ...paperChecks[type],
      }}
      tellsAll
      beforeSave={async () => type === 'passport' || entry.nameCheck.allowsSaving()}
      save={values => auntieApi.saveAuntieBase(identityContent(type, values))}
      savedText="保存成功"
      onSaved={({ unicode }) => close(unicode)}
    >
      <PaperPhotoStrip entry={entry} type={type} onChanged={setType} />
      {hasRows && <IdentityRows entry={entry} type={type} />}
    </FormScreen>
  )
}
