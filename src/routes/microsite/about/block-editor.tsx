import { micrositeApi } from '#/api/microsite-api'
import { isWhiteSpaceOrNull } from '#/base/texts'
import { type Block, blockTypes } from '#/models/api/microsite/about-page-content'
import { EntryEditor } from '#/routes/microsite/entry-editor'
import { ChoiceSingleLabelTile } from '#/widgets/form/choices/choice-single-label-tile'
import { StringInputTile } from '#/widgets/form/inputs/input-tile'
import { useForm } from '#/widgets/form/use-form'
import type { EntryPageProps } from '#/widgets/lists/use-entries'

const types = Object.values(blockTypes)

function typeName(type: number) {
  if (type === blockTypes.contact) return '联系我们'
  return type === blockTypes.carousel ? '轮播展示' : '宫格展示'
}

export function BlockEditor(page: EntryPageProps<Block>) {
  const { entry, loadEntry } = page
  const form = useForm<Partial<Block>>(entry ?? { type: blockTypes.carousel }, loadEntry)
  return (
    <EntryEditor
      {...page}
      noun="模块"
      form={form}
      checks={{
        type: '请选择类型',
        title: title => isWhiteSpaceOrNull(title) && '请输入标题',
      }}
      save={async block => ({ ...block, ...(await micrositeApi.saveAboutPageBlock(block)) })}
      deleteQuestion="确认删除此模块?"
      remove={micrositeApi.deleteAboutPageBlock}
    >
      <ChoiceSingleLabelTile
        label="类型"
        choices={types}
        choiceFormatter={typeName}
        controller={form.rows.type}
      />
      <StringInputTile label="标题" controller={form.rows.title} />
    </EntryEditor>
  )
}
