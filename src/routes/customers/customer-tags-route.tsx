import { baseinfoApi } from '#/api/baseinfo-api'
import { customerApi } from '#/api/customer-api'
import { useLoad } from '#/common/loading/use-load'
import type { Close, RouteProps } from '#/common/navigation/route-types'
import { showToast } from '#/common/navigation/toast'
import { basicsUtils } from '#/common/reference/basics-utils'
import { TagChip } from '#/domains/customers/customer-tags'
import type { CustomerTag } from '#/models/customers/customer-tag'
import { choiceNamed, hasChoice, withChosen } from '#/models/values/choice'
import { codesOf, same, withCodes } from '#/models/values/codes'
import { DoneButton } from '#/widgets/controls/bar-buttons'
import { LineField } from '#/widgets/controls/fields/line-field'
import { createMissing } from '#/widgets/form/create-missing'
import { PendingFormScreen } from '#/widgets/form/form-screen'
import { useSave } from '#/widgets/form/save-form'
import { useForm } from '#/widgets/form/use-form'
import { AppBar } from '#/widgets/frame/app-bar'
import { Card, CardStack } from '#/widgets/frame/card'
import { LoadView } from '#/widgets/frame/load-view'
import { Screen } from '#/widgets/frame/screen'
import Plus from '~icons/ph/plus'
import XCircle from '~icons/ph/x-circle-fill'

const title = '添加标签'

/** Not from the cache: a tag that a colleague has just added would be added a second time. */
async function loadTags(unicode: string) {
  basicsUtils.clearTags()
  const company = await basicsUtils.customerTags()
  const { tagCodes } = await customerApi.details({ unicode })
  return { company, picked: withCodes(company, tagCodes) }
}

type Tags = Awaited<ReturnType<typeof loadTags>>

/** Gives a customer some of the company's tags, and new ones. */
export function CustomerTagsRoute({ args, close }: RouteProps<'/customers/tags'>) {
  const loaded = useLoad({ load: loadTags, query: args.unicode })
  if (!loaded.data) return <PendingFormScreen title={title} loaded={loaded} />
  return <TagsForm {...args} tags={loaded.data} close={close} />
}

/** What was changed here, and not its outcome: a colleague may change the same customer's tags. */
interface TagChanges {
  /** Counts over what was removed. */
  added: CustomerTag[]
  removed: CustomerTag[]
}

function changed(stored: CustomerTag[], { added = [], removed = [] }: Partial<TagChanges>) {
  const kept = stored.filter(tag => !hasChoice(removed, tag))
  return [...withChosen(kept, added)]
}

interface TagsFormProps {
  unicode: string
  tags: Tags
  close: Close<CustomerTag[]>
}

function TagsForm({ unicode, tags, close }: TagsFormProps) {
  // A new tag is among them as soon as the service has it.
  const known = useLoad({
    load: basicsUtils.customerTags,
    first: tags.company,
    on: ['customerTags'],
  })
  const form = useForm<TagChanges & { typed: string }>()
  const { added = [], removed = [], typed = '' } = form.values
  const picked = changed(tags.picked, form.values)
  const company = known.data ?? []

  const add = (tag: CustomerTag) => form.set({ added: [...added, tag] })
  const remove = (tag: CustomerTag) =>
    form.set({ added: added.filter(other => other !== tag), removed: [...removed, tag] })

  function addTyped({ isQuiet }: { isQuiet: boolean }) {
    const name = typed.replace(/[\r\n]/g, '').trim()
    form.set({ typed: '' })
    if (!name) return
    if (!choiceNamed(picked, name)) {
      add(choiceNamed(company, name) ?? { name })
    } else if (!isQuiet) showToast('标签已经添加，请输入其他标签名称')
  }

  async function save() {
    await createMissing(form.rows.added, basicsUtils.customerTags, ({ name = '' }) =>
      baseinfoApi.newCustomerTag(name),
    )
    const { picked: stored } = await loadTags(unicode)
    const saved = changed(stored, form.read())
    await customerApi.setTags({ unicode, tagCodes: codesOf(saved) })
    return saved
  }

  const saveTags = useSave(form, { save, onSaved: tags => close(tags) })

  function onSave() {
    addTyped({ isQuiet: true })
    void saveTags()
  }

  return (
    <Screen
      header={
        <AppBar
          centerTitle
          title={title}
          actions={<DoneButton onPressed={onSave}>保存</DoneButton>}
        />
      }
    >
      <CardStack>
        <Card className="flex flex-wrap gap-2.5">
          {picked.map(tag => (
            <TagButton
              key={tag.code ?? `new ${tag.name}`}
              tag={tag}
              isPicked
              onPressed={() => remove(tag)}
            />
          ))}
          <LineField
            className="h-8.75 w-25 grow rounded-sm border border-hint/50 border-dashed bg-transparent px-2 focus:border-accent"
            hintText="标签名称"
            textInputAction="go"
            value={typed}
            onChanged={typed => form.set({ typed })}
            onSubmitted={() => addTyped({ isQuiet: false })}
          />
        </Card>
        <LoadView loaded={known}>
          {company => (
            <Card className="flex flex-wrap gap-2.5 empty:hidden">
              {company
                .filter(tag => !picked.some(other => same(other, tag)))
                .map(tag => (
                  <TagButton key={tag.code} tag={tag} isPicked={false} onPressed={() => add(tag)} />
                ))}
            </Card>
          )}
        </LoadView>
      </CardStack>
    </Screen>
  )
}

interface TagButtonProps {
  tag: CustomerTag
  isPicked: boolean
  onPressed: () => void
}

function TagButton({ tag, isPicked, onPressed }: TagButtonProps) {
  const Mark = isPicked ? XCircle : Plus
  return (
    <button
      type="button"
      aria-pressed={isPicked}
      className="relative after:absolute after:-inset-1.25 active:opacity-60"
      onClick={onPressed}
    >
      <TagChip tag={tag} className="flex min-h-8.75 items-center gap-1 rounded-sm px-2">
        <Mark className="size-4 shrink-0" />
      </TagChip>
    </button>
  )
}
