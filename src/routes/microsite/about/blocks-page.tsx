import { micrositeApi } from '#/api/microsite-api'
import { pushPage } from '#/common/navigation/navigator'
import { type Block, blockTypes } from '#/models/api/microsite/about-page-content'
import { EntryRow, OrderedListScreen } from '#/routes/microsite/ordered-list-screen'
import { CardTap } from '#/widgets/frame/card'
import { SlidableRow } from '#/widgets/lists/slidable-row'
import { BlockEditor } from './block-editor'
import { BlockItemsPage } from './block-items-page'

export function BlocksPage() {
  return (
    <OrderedListScreen
      title="微网站联系我们页模块"
      load={micrositeApi.getAboutPageBlockList}
      sort={micrositeApi.sortAboutPageBlock}
      editor={props => <BlockEditor {...props} />}
    >
      {(block: Block, edit) => (
        <SlidableRow name={block.title} onEdit={edit}>
          <BlockRow block={block} />
        </SlidableRow>
      )}
    </OrderedListScreen>
  )
}

function BlockRow({ block: { id, type, title } }: { block: Block }) {
  return (
    <EntryRow>
      {/* A contact block shows the company's own data, and has no items. */}
      {type !== blockTypes.contact && (
        <CardTap label={title} onPressed={() => pushPage(<BlockItemsPage blockId={id} />)} />
      )}
      <span className="wrap-anywhere flex min-h-9 items-center text-base">{title}</span>
    </EntryRow>
  )
}
