import { jobApi } from '#/api/job-api'
import { useLoad } from '#/common/loading/use-load'
import { pushPage } from '#/common/navigation/navigator'
import type { Close } from '#/common/navigation/route-types'
import { Media } from '#/common/uploads/media'
import type { Icon } from '#/models/api/job/icons-content'
import { PrimaryButton } from '#/widgets/controls/buttons'
import { AppBar } from '#/widgets/frame/app-bar'
import { Card, CardStack } from '#/widgets/frame/card'
import { EmptyView } from '#/widgets/frame/load-view'
import { Screen } from '#/widgets/frame/screen'
import { ReloadableView } from '#/widgets/lists/reloadable-view'
import { MediaThumb } from '#/widgets/media/media-thumb'
import { editImage } from '#/widgets/media/picking/image-media-editor'
import { pickMedia } from '#/widgets/media/picking/pick-media'
import { startUpload } from '#/widgets/media/picking/start-upload'
import CheckCircle from '~icons/ph/check-circle-fill'

/** Gives one of the service's icons, or a picture of the user's own whose upload has begun. */
export function showJobIconSelector(currentPath: string | undefined) {
  return pushPage<Media>(close => <JobIconSelector currentPath={currentPath} close={close} />)
}

function JobIconSelector({ currentPath, close }: { currentPath?: string; close: Close<Media> }) {
  const icons = useLoad({ load: () => jobApi.icons() })

  async function pickImage() {
    const [file] = await pickMedia({ typeLimits: ['image'] })
    const edited = file && (await editImage(file))
    if (edited) close(startUpload(edited, {}))
  }

  return (
    <Screen header={<AppBar centerTitle title="项目图标" />}>
      <div className="flex shrink-0 items-center justify-between border-line border-b bg-card px-3 py-2 text-base">
        项目图标
        <PrimaryButton buttonType="outline" className="text-sm" onPressed={pickImage}>
          上传自定义图标
        </PrimaryButton>
      </div>
      <ReloadableView loaded={icons}>
        {({ list = [] }) =>
          list.length ? (
            <CardStack>
              <Card isFlush className="grid grid-cols-4">
                {list.map((icon, place) => (
                  <IconCell
                    key={icon.url}
                    label={`图标${place + 1}`}
                    icon={icon}
                    isCurrent={currentPath === icon.url || currentPath === `/${icon.url}`}
                    onPicked={close}
                  />
                ))}
              </Card>
            </CardStack>
          ) : (
            <EmptyView />
          )
        }
      </ReloadableView>
    </Screen>
  )
}

interface IconCellProps {
  label: string
  icon: Icon
  isCurrent: boolean
  onPicked: (media: Media) => void
}

function IconCell({ label, icon, isCurrent, onPicked }: IconCellProps) {
  const media = Media.remote({ remotePath: icon.url, remoteThumbPath: icon.thumbUrl })
  return (
    <button
      type="button"
      aria-label={label}
      aria-pressed={isCurrent}
      disabled={isCurrent}
      className="relative aspect-square shadow-[1px_1px_0_var(--line)] enabled:active:bg-hint/10"
      onClick={() => onPicked(media)}
    >
      <span className="absolute inset-2.5 rounded-full">
        <MediaThumb media={media} fallback="?" />
      </span>
      {isCurrent && (
        <CheckCircle className="absolute top-1 right-1 size-5.5 rounded-full bg-card text-accent" />
      )}
    </button>
  )
}
