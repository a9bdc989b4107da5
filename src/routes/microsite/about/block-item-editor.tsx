import { micrositeApi } from '#/api/microsite-api'
import { isWhiteSpaceOrNull } from '#/base/texts'
import { Media, UploadMedia } from '#/common/uploads/media'
import { uploaded } from '#/common/uploads/upload-checks'
import { type BlockItem, blockItemTypes } from '#/models/api/microsite/about-page-content'
import { EntryEditor } from '#/routes/microsite/entry-editor'
import { ChoiceSingleLabelTile } from '#/widgets/form/choices/choice-single-label-tile'
import { ChoiceSingleMediaTile } from '#/widgets/form/choices/choice-single-media-tile'
import { TextArea } from '#/widgets/form/inputs/text-area'
import { useForm } from '#/widgets/form/use-form'
import type { EntryPageProps } from '#/widgets/lists/use-entries'

/** Picture and text are both kept while the type is switched; the type says which is saved. */
interface ItemValues {
  type?: number
  picture?: Media
  text?: string
}

const types = Object.values(blockItemTypes)
const isPicture = (type: number | undefined) => type === blockItemTypes.picture
const checkPicture = uploaded({ missing: '请上传图片', failed: '图片上传失败，请重新上传' })

function valuesOf(item: BlockItem | undefined): ItemValues {
  if (!item) return { type: blockItemTypes.picture }
  const { type, data } = item
  return isPicture(type) ? { type, picture: Media.stored(data) } : { type, text: data }
}

export function BlockItemEditor({
  blockId,
  ...page
}: EntryPageProps<BlockItem> & { blockId: number }) {
  const { entry, loadEntry } = page
  const form = useForm(
    valuesOf(entry),
    loadEntry && (() => loadEntry().then(item => item && valuesOf(item))),
  )

  async function save({ type, picture, text }: ItemValues): Promise<BlockItem> {
    const newPath = picture instanceof UploadMedia ? picture.remotePath : undefined
    const data = isPicture(type) ? newPath : text
    const { id } = await micrositeApi.saveAboutPageBlockItem({ id: entry?.id, blockId, type, data })
    return { id, type, data: data ?? entry?.data }
  }

  return (
    <EntryEditor
      {...page}
      noun="模块子项"
      form={form}
      checks={{
        type: '请选择类型',
        text: (text, { type }) => !isPicture(type) && isWhiteSpaceOrNull(text) && '请输入文字',
        picture: (picture, { type }) => isPicture(type) && checkPicture(picture),
      }}
      save={save}
      deleteQuestion="确认删除此模块?"
      remove={micrositeApi.deleteAboutPageBlockItem}
    >
      <ChoiceSingleLabelTile
        label="类型"
        choices={types}
        choiceFormatter={type => (isPicture(type) ? '图片' : '文字')}
        controller={form.rows.type}
      />
      {isPicture(form.values.type) ? (
        <ChoiceSingleMediaTile label="图片" retouch controller={form.rows.picture} />
      ) : (
        <TextArea caption="文字：" controller={form.rows.text} />
      )}
    </EntryEditor>
  )
}
