import { companyApi } from '#/api/company-api'
import { useLoad } from '#/common/loading/use-load'
import type { MicrositeAdv2 } from '#/models/api/advertisement/microsite-adv-content'
import { FormGroup } from '#/widgets/form/form-group'
import { FormScreen, PendingFormScreen } from '#/widgets/form/form-screen'
import { useForm } from '#/widgets/form/use-form'
import { AdvTiles, advChecks, advValues } from './adv-tiles'

const title = '第二广告位'

/** The one advertisement that stands further down on the micro-site's home page. */
export function MicroSiteAdv2SettingsRoute() {
  const slot = useLoad({ load: companyApi.getMicroSiteAdv2 })
  if (!slot.data) return <PendingFormScreen title={title} loaded={slot} />
  return <Adv2Form adv={slot.data.adv} />
}

function Adv2Form({ adv }: { adv?: MicrositeAdv2 }) {
  const form = useForm(advValues(adv), async () => {
    const { adv } = await companyApi.getMicroSiteAdv2()
    return advValues(adv)
  })
  return (
    <FormScreen
      form={form}
      title={title}
      buttonText="保 存"
      disabled={!form.isTouched}
      staysOpen
      checks={advChecks}
      savingText="正在保存信息..."
      save={({ picture, ...texts }) =>
        companyApi.saveMicroSiteAdv2({ ...texts, url: picture?.remotePath })
      }
      savedText="保存成功"
    >
      <FormGroup>
        <AdvTiles rows={form.rows} cropRatio={1.25} />
      </FormGroup>
    </FormScreen>
  )
}
