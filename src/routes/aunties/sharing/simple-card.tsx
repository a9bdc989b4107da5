import { joined } from '#/base/texts'
import Briefcase from '~icons/ph/briefcase-duotone'
import ChatText from '~icons/ph/chat-teardrop-text-duotone'
import Storefront from '~icons/ph/storefront-duotone'
import User from '~icons/ph/user-duotone'
import { type CardProps, CardSheet, IconText, Portrait, storeName } from './card-parts'

export function SimpleCard({ data, ...sheet }: CardProps) {
  return (
    <CardSheet {...sheet} className="bg-card pt-4">
      <Portrait address={data.photo} className="aspect-square w-full" />
      <div className="flex flex-1 flex-col justify-evenly border-line border-b px-1 py-1.5">
        <IconText icon={User}>
          <b>{joined(' | ', data.title, data.nativePlace, data.age, data.education)}</b>
        </IconText>
        <IconText icon={Briefcase}>{data.jobs || '无'}</IconText>
        <IconText icon={ChatText}>{data.introduce || '无'}</IconText>
        <IconText icon={Storefront}>{storeName()}</IconText>
      </div>
    </CardSheet>
  )
}
