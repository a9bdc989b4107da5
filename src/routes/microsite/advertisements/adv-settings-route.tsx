import type { ReactNode } from 'react'
import { companyApi } from '#/api/company-api'
import { format } from '#/base/dates/dates'
import { Media } from '#/common/uploads/media'
import type { MicrositeAdv } from '#/models/api/advertisement/microsite-adv-content'
import { EntryRow, OrderedListScreen } from '#/routes/microsite/ordered-list-screen'
import { CardTap } from '#/widgets/frame/card'
import type { IconComponent } from '#/widgets/icons/icon-component'
import { MediaPreviewer } from '#/widgets/media/viewing/media-previewer'
import Clock from '~icons/ph/clock'
import FileText from '~icons/ph/file-text'
import { AdvEditor } from './adv-editor'

/** What the micro-site's home page advertises at its top. */
export function MicroSiteAdvSettingsRoute() {
  return (
    <OrderedListScreen
      title="微网站首页广告"
      load={companyApi.getMicroSiteAdvList}
      sort={companyApi.sortMicroSiteAdv}
      editor={props => <AdvEditor {...props} />}
    >
      {(adv: MicrositeAdv, edit) => <AdvRow adv={adv} onEdit={edit} />}
    </OrderedListScreen>
  )
}

function AdvRow({ adv, onEdit }: { adv: MicrositeAdv; onEdit: () => void }) {
  const { title = '', subtitle, url, thumbUrl } = adv
  return (
    <EntryRow>
      <CardTap label={`编辑${title}`} onPressed={onEdit} />
      <MediaPreviewer
        media={Media.remote({ remotePath: url, remoteThumbPath: thumbUrl })}
        className="size-12.5 rounded-full"
      />
      <div className="wrap-anywhere flex flex-col gap-0.5">
        {title.trim() && <p className="text-base">{title}</p>}
        <Detail icon={FileText} text={subtitle?.trim()} />
        <Detail icon={Clock} text={periodText(adv)} />
      </div>
    </EntryRow>
  )
}

function Detail({ icon: Icon, text }: { icon: IconComponent; text?: ReactNode }) {
  if (!text) return null
  return (
    <p className="flex gap-1 text-hint text-xs">
      <Icon className="size-4 shrink-0" />
      <span>{text}</span>
    </p>
  )
}

function periodText({ startTime, endTime }: MicrositeAdv) {
  const [start, end] = [startTime, endTime].map(time => format(time, 'yyyy-MM-dd HH:mm'))
  if (start && end) {
    return (
      <>
        {start} - <span className="whitespace-nowrap">{end}</span>
      </>
    )
  }
  return start ? `${start}生效` : end && `${end}截止`
}
