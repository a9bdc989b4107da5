import { joined } from '#/base/texts'
import { NetworkPicture } from '#/widgets/media/network-picture'
import Barbell from '~icons/ph/barbell-duotone'
import GraduationCap from '~icons/ph/graduation-cap-duotone'
import Heart from '~icons/ph/heart-duotone'
import Image from '~icons/ph/image-duotone'
import Ruler from '~icons/ph/ruler-duotone'
import ShootingStar from '~icons/ph/shooting-star-duotone'
import Stack from '~icons/ph/stack-duotone'
import { type CardProps, CardSheet, IconText, Portrait, storeName } from './card-parts'

const panel = 'relative rounded-card border border-line bg-card p-3'

const cells = [
  ['education', GraduationCap],
  ['marital', Heart],
  ['constellation', ShootingStar],
  ['animal', Stack],
  ['height', Ruler],
  ['weight', Barbell],
] as const

export function DetailsCard({ data, ...sheet }: CardProps) {
  const rows = [
    { label: '类型', text: data.jobs },
    { label: '住家', text: data.liveIns },
    { label: '技能', text: data.skills },
    { label: '证书', text: data.certificates },
    { label: '经历', text: data.history, isLong: true },
    { label: '简介', text: data.introduce, isLong: true },
  ].filter(({ text }) => text)

  return (
    <CardSheet {...sheet} className="bg-page">
      <h2 className="-mx-4 -mb-11 h-25 shrink-0 truncate bg-accent px-4 text-center font-medium text-on-accent text-xl leading-14 tracking-wider">
        {storeName()}
      </h2>
      <div className={`flex gap-3 ${panel}`}>
        <Portrait address={data.photo} className="h-30 w-22.5" />
        <div className="flex min-w-0 flex-1 flex-col justify-between">
          <h3 className="font-bold text-lg leading-6">{data.title}</h3>
          <p className="wrap-break-word break-keep text-hint text-xs">
            {joined(' | ', data.nativePlace, data.age, data.experience)}
          </p>
          <div className="grid grid-cols-2 gap-1 text-xs">
            {cells.map(([key, icon]) => (
              <IconText key={key} icon={icon} wraps>
                {data[key] ?? '-'}
              </IconText>
            ))}
          </div>
        </div>
      </div>
      <div className={`mt-2 flex min-h-0 flex-col gap-1 overflow-hidden empty:hidden ${panel}`}>
        {rows.map(({ label, text, isLong }) => (
          <p key={label} className="flex text-xs leading-4.5">
            <span className="shrink-0 whitespace-nowrap text-hint">{label}：</span>
            <span className={`flex-1 ${isLong ? 'line-clamp-2 whitespace-pre-line' : 'truncate'}`}>
              {text}
            </span>
          </p>
        ))}
        {data.pictures.length > 0 && (
          <div className="mt-1 grid grid-cols-4 gap-1.5">
            {data.pictures.map(({ key, thumbPath }) => (
              <NetworkPicture
                key={key}
                address={thumbPath}
                className="aspect-square w-full rounded-lg"
                fallback={<Image className="size-1/3" />}
              />
            ))}
          </div>
        )}
      </div>
    </CardSheet>
  )
}
