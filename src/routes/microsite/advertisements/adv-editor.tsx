import { companyApi } from '#/api/company-api'
import { UploadMedia } from '#/common/uploads/media'
import type { MicrositeAdv } from '#/models/api/advertisement/microsite-adv-content'
import { EntryEditor } from '#/routes/microsite/entry-editor'
import { ChoiceDateTimeTile } from '#/widgets/form/choices/choice-date-tiles'
import { useForm } from '#/widgets/form/use-form'
import type { EntryPageProps } from '#/widgets/lists/use-entries'
import { AdvTiles, type AdvValues, advChecks, advValues } from './adv-tiles'

type Values = AdvValues & Pick<MicrositeAdv, 'startTime' | 'endTime'>

const valuesOf = (adv?: MicrositeAdv): Values => ({
  ...advValues(adv),
  startTime: adv?.startTime,
  endTime: adv?.endTime,
})

export function AdvEditor(page: EntryPageProps<MicrositeAdv>) {
  const { entry, loadEntry } = page
  const form = useForm(
    valuesOf(entry),
    loadEntry && (() => loadEntry().then(adv => adv && valuesOf(adv))),
  )

  async function save({ picture, title, subtitle, ...period }: Values): Promise<MicrositeAdv> {
    const url = picture?.remotePath
    const fields = { title: title || undefined, subtitle: subtitle || undefined, ...period }
    const { id } = await companyApi.saveMicroSiteAdv({ id: entry?.id, url, ...fields })
    const thumbUrl = picture instanceof UploadMedia ? undefined : entry?.thumbUrl
    return { id, url: url ?? entry?.url, thumbUrl, ...fields }
  }

  return (
    <EntryEditor
      {...page}
      noun="广告"
      form={form}
      checks={advChecks}
      save={save}
      deleteQuestion="确认删除此广告?"
      remove={companyApi.deleteMicroSiteAdv}
    >
      <AdvTiles rows={form.rows} cropRatio={2.13} />
      <ChoiceDateTimeTile label="生效时间" controller={form.rows.startTime} />
      <ChoiceDateTimeTile label="截止时间" controller={form.rows.endTime} />
    </EntryEditor>
  )
}
