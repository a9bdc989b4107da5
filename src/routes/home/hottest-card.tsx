import { httpAddress } from '#/base/http-address'
import { pushPage } from '#/common/navigation/navigator'
import { featureIcons } from '#/domains/shell/feature-icons'
import { modules } from '#/domains/shell/modules'
import type { Advertisement } from '#/models/api/baseinfo/advertisements-content'
import { Card } from '#/widgets/frame/card'
import { NetworkPicture } from '#/widgets/media/network-picture'
import { WebPageRoute } from '#/widgets/web/web-page-route'
import Snowflake from '~icons/fluent-emoji-flat/snowflake'
import Soap from '~icons/fluent-emoji-flat/soap'
import Adviser from '~icons/fluent-emoji-flat/woman-technologist-light'
import { PictureTile } from './picture-tile'

/** "本月最热": the way to the app's own support, and up to two advertisements. */
export function HottestCard({ advertisements = [] }: { advertisements?: Advertisement[] }) {
  const { title, open } = modules['/store/customerService']
  return (
    <Card isFlush>
      <h2 className="flex h-11 items-center gap-1.5 px-3 font-medium">
        <featureIcons.hottest className="size-5 text-warning" />
        本月最热
      </h2>
      <div className="grid h-50 grid-cols-2 grid-rows-2 gap-2.5 px-3 pb-3">
        <PictureTile
          title={title}
          subtitle={'联系专属售后经理\n为您提供专业的\n技术支持'}
          tint="#8b6cff"
          picture={<Adviser className="size-25 @max-[110px]:size-20" />}
          className="row-span-2"
          onPressed={open}
        />
        {slots.map((slot, place) => (
          <AdvertisementTile key={slot.title} {...slot} advertisement={advertisements[place]} />
        ))}
      </div>
    </Card>
  )
}

/** What stands there as long as nothing is advertised. */
const slots = [
  { title: '限时抢购', subtitle: '家庭清洁\n39元秒杀', Picture: Soap, tint: '#ff6ba8' },
  { title: '活动专区', subtitle: '夏季空调清洗季', Picture: Snowflake, tint: '#2fa8ff' },
]

type AdvertisementTileProps = (typeof slots)[number] & { advertisement?: Advertisement }

function AdvertisementTile({ advertisement, Picture, tint, ...texts }: AdvertisementTileProps) {
  const { imageUrl, subtitle = texts.subtitle } = advertisement ?? {}
  const title = advertisement?.title?.trim() || texts.title
  const url = httpAddress(advertisement?.url)
  return (
    <PictureTile
      title={title}
      subtitle={subtitle}
      tint={tint}
      className="pr-12"
      picture={
        <NetworkPicture
          address={imageUrl}
          fit="contain"
          className="-mr-3 -mb-3 size-15 bg-transparent"
          fallback={<Picture className="size-full" />}
        />
      }
      onPressed={url ? () => pushPage(<WebPageRoute pageUrl={url} pageTitle={title} />) : undefined}
    />
  )
}
