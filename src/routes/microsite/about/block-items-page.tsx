import { micrositeApi } from '#/api/microsite-api'
import { Media } from '#/common/uploads/media'
import { type BlockItem, blockItemTypes } from '#/models/api/microsite/about-page-content'
import { EntryRow, OrderedListScreen } from '#/routes/microsite/ordered-list-screen'
import { SlidableRow } from '#/widgets/lists/slidable-row'
import { MediaPreviewer } from '#/widgets/media/viewing/media-previewer'
import { BlockItemEditor } from './block-item-editor'

/** The pictures and texts of a carousel or a grid. */
export function BlockItemsPage({ blockId }: { blockId: number }) {
  return (
    <OrderedListScreen
      title="模块子项"
      load={() => micrositeApi.getAboutPageBlockItemList({ blockId })}
      sort={micrositeApi.sortAboutPageBlockItem}
      editor={props => <BlockItemEditor {...props} blockId={blockId} />}
    >
      {(item: BlockItem, edit) => <ItemRow item={item} onEdit={edit} />}
    </OrderedListScreen>
  )
}

function ItemRow({ item: { type, data }, onEdit }: { item: BlockItem; onEdit: () => void }) {
  const isPicture = type === blockItemTypes.picture
  return (
    <SlidableRow name={isPicture ? '图片' : data} onEdit={onEdit}>
      <EntryRow>
        {isPicture ? (
          <Picture address={data} />
        ) : (
          <div className="flex min-h-12.5 items-center">
            <p className="wrap-anywhere line-clamp-3 whitespace-pre-line leading-tight">{data}</p>
          </div>
        )}
      </EntryRow>
    </SlidableRow>
  )
}

function Picture({ address }: { address?: string }) {
  return (
    <MediaPreviewer
      media={Media.remote({ remoteFullPath: address })}
      className="h-12.5 flex-1 rounded-md"
    />
  )
}
