import { auntieApi } from '#/api/auntie-api'
import type { Auntie } from '#/models/aunties/auntie'
import { AutoSizeText } from '#/widgets/controls/auto-size-text'
import { NetworkPicture } from '#/widgets/media/network-picture'
import { type PickingOptions, showEntityPicker } from '#/widgets/pickers/entity-picker'
import { AuntieListItem } from './auntie-list-item'

/** Lets the user pick aunties. Gives nothing when the page was left by the back button. */
export function showAuntiesPicker({
  title = '选择阿姨',
  ...options
}: PickingOptions<Auntie> & { title?: string } = {}) {
  return showEntityPicker<Auntie>({
    ...options,
    title,
    hintText: '请输入阿姨姓名或手机号',
    load: auntieApi.query,
    keyOf: ({ unicode }) => unicode,
    row: (auntie, state) => <AuntieListItem auntie={auntie} {...state} />,
    square: ({ avatarShow, avatar, name = '' }) => (
      <>
        <NetworkPicture address={avatarShow ?? avatar} className="size-full" />
        <div className="absolute inset-x-0 bottom-0 bg-black/50 text-center text-white text-xs">
          <AutoSizeText>{name}</AutoSizeText>
        </div>
      </>
    ),
  })
}
